import { useEffect, useEffectEvent } from 'react'
import { useReply } from '@/core/useReply'

/**
 * What a card loads for itself, when it appears and whenever the screen is refreshed. It keeps its last answer while it
 * asks, and after a failure.
 */
export function useCardReply<Data>(request: () => Promise<Data | null>, refreshes: number): Data | null {
  const [data, ask] = useReply<Data | null>(request, null)
  const askAnew = useEffectEvent(ask)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh asks again
  useEffect(() => askAnew(), [refreshes])
  return data
}

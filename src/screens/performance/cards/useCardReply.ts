import { useEffect, useEffectEvent } from 'react'
import { useLoad } from '@/core/useLoad'

/**
 * What a card loads for itself, when it appears and whenever the screen is refreshed. It keeps its last answer while it
 * asks, and after a failure.
 */
export function useCardReply<Data>(request: () => Promise<Data | null>, refreshes: number): Data | null {
  const { data, refresh } = useLoad(request, null, { keepsLast: true })
  const askAnew = useEffectEvent(refresh)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh asks again
  useEffect(() => void askAnew(), [refreshes])
  return data
}

import { useEffect, useEffectEvent } from 'react'
import { useLoad } from '@/core/useLoad'

/**
 * Loads the data of a card, when the card appears and whenever the screen is refreshed. The last reply stays while a
 * new one is loaded, and after a failure.
 */
export function useCardReply<Data>(request: () => Promise<Data | null>, refreshes: number): Data | null {
  const { data, refresh } = useLoad(request, null, { keepsLast: true })
  const askAnew = useEffectEvent(refresh)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh asks again
  useEffect(() => void askAnew(), [refreshes])
  return data
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { useToday } from './useNow'

/** Calls at each visit of the screen: when it is opened, returned to, or found again on another day. */
export function useEachVisit(onVisit: () => void) {
  const today = useToday()
  const visit = useEffectEvent(onVisit)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day is another visit
  useFocusEffect(useCallback(() => visit(), [today]))
}

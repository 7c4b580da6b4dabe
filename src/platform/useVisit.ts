import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { formatDate } from './dates'
import { onAppActive } from './lifecycle'
import { logger } from './logger'

/**
 * A number that grows at each visit of the screen: when it is returned to, or found again on another day. Whatever the
 * advisor should never find out of date is loaded with it:
 *
 *     const { data } = useLoad(requestOrders, '', { visit: useVisit() })
 */
export function useVisit(): number {
  const [visit, setVisit] = useState(0)
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    const isInFront = () => navigation?.isFocused() ?? true
    // A screen is also told that it comes to the front when it opens.
    let isAway = !isInFront()
    let day = formatDate(new Date())
    const begin = () => {
      isAway = false
      day = formatDate(new Date())
      setVisit((last) => last + 1)
    }
    const activity = onAppActive(() => {
      if (isInFront() && day !== formatDate(new Date())) begin()
    })
    const stopListening = [
      navigation?.addListener('focus', () => isAway && begin()),
      navigation?.addListener('blur', () => {
        isAway = true
      }),
    ]
    return () => {
      activity.remove()
      for (const stop of stopListening) stop?.()
    }
  }, [navigation])
  return visit
}

/**
 * For what is done once, or, given `useToday()`, once a day: does it when the view appears, and again at each visit until
 * it has succeeded.
 */
export function useUntilDone(visit: number, work: () => Promise<unknown>, day = '') {
  const doneOn = useRef<string | null>(null)
  useEachVisit(`${visit} ${day}`, () => {
    if (doneOn.current === day) return
    doneOn.current = day
    work().catch((error) => {
      doneOn.current = null
      logger('Visit', 'not done yet', error)
    })
  })
}

/** Calls when the view appears, and at each visit after that; or, given `useToday()`, on each day. */
export function useEachVisit(visit: number | string, onVisit: () => void) {
  const call = useEffectEvent(onVisit)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the number tells one visit from the next
  useEffect(() => void call(), [visit])
}

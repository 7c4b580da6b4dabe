import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { formatDate } from './dates'
import { onAppActive } from './lifecycle'

/**
 * The present time for a view's rules. Pass it to them as an argument: the React compiler keeps the result of a call
 * with the same arguments, so a function that reads the clock itself would never change. The time is updated when the
 * screen or the app comes to the front, and at `wakeAt`, the next moment at which the view has to change by itself.
 */
export function useNow(wakeAt?: number | null): Date {
  return useClock((now) => now, wakeAt)
}

/**
 * Today's date, such as "2026-03-31". Phones keep an app open for days. Use this as the key of anything that belongs to
 * today, so that it is loaded again the next morning. Never use it as the key of a form: the typed text would be lost.
 */
export function useToday(): string {
  return useClock(formatDate)
}

function useClock<Time>(read: (now: Date) => Time, wakeAt?: number | null): Time {
  const [time, setTime] = useState(() => read(new Date()))
  const navigation = useContext(NavigationContext)
  const readClock = useEffectEvent(() => setTime(read(new Date())))
  useEffect(() => {
    const activity = onAppActive(readClock)
    const stopListening = navigation?.addListener('focus', readClock)
    return () => {
      activity.remove()
      stopListening?.()
    }
  }, [navigation])
  useEffect(() => {
    const wait = (wakeAt ?? 0) - Date.now()
    if (wait <= 0 || wait > LONGEST_TIMER) return
    const timer = setTimeout(readClock, wait)
    return () => clearTimeout(timer)
  }, [wakeAt])
  return time
}

/** Timers can't wait longer than this, which is 24 days. */
const LONGEST_TIMER = 2 ** 31 - 1

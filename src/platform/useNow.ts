import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { formatDate } from './dates'
import { onAppActive } from './lifecycle'

/**
 * The time by which a view decides what it shows. The compiler keeps what was reckoned from the same arguments, so a
 * rule that reads the clock itself would stand still; it is given this instead. The clock is read anew whenever the
 * screen or the app comes to the front, and at `wakeAt`, if there is a moment that changes the view by itself.
 */
export function useNow(wakeAt?: number | null): Date {
  return useClock((now) => now, wakeAt)
}

/**
 * Today's date, such as "2026-03-31". Phones keep an app for days: what is called today's is loaded with this as its key,
 * and so again when the app comes back in the morning. Never the key of a form, which would lose what was typed.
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

/** Timers count in 32 bits; nobody looks at a screen that long. */
const LONGEST_TIMER = 2 ** 31 - 1

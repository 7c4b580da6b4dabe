import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { onAppActive } from './lifecycle'

/**
 * The time by which a view decides what it shows. The compiler keeps what was reckoned from the same arguments, so a
 * rule that reads the clock itself would stand still; it is given this instead. The clock is read anew whenever the
 * screen or the app comes to the front, and at `wakeAt`, if there is a moment that changes the view by itself.
 */
export function useNow(wakeAt?: number | null): Date {
  const [now, setNow] = useState(() => new Date())
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    const readClock = () => setNow(new Date())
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
    const timer = setTimeout(() => setNow(new Date()), wait)
    return () => clearTimeout(timer)
  }, [wakeAt])
  return now
}

/** Timers count in 32 bits; nobody looks at a screen that long. */
const LONGEST_TIMER = 2 ** 31 - 1

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, useSyncExternalStore } from 'react'
import { Platform } from 'react-native'
import { softInput } from './softInput'
import { useKeyboardDidHide, useKeyboardDidShow } from './useKeyboard'

/**
 * A window that extends below the system's bars doesn't shrink for the keyboard. From Android 11 on, the app is told
 * the keyboard's height even if its window never changes, so there the app always makes the room itself.
 */
const isMadeByApp = () => softInput !== undefined && Number(Platform.Version) >= 30

let wishes = 0
const watchers = new Set<() => void>()

function wish(change: 1 | -1) {
  wishes += change
  if (wishes === 0) softInput?.setDefaultMode()
  else if (isMadeByApp()) softInput?.setAdjustNothing()
  else softInput?.setAdjustResize()
  for (const watcher of watchers) watcher()
}

/** While the screen is in front, it ends above Android's keyboard, so that everything on it can be reached. */
export function useRoomForKeyboard() {
  useFocusEffect(
    useCallback(() => {
      wish(1)
      return () => wish(-1)
    }, []),
  )
}

/** The height that the frame around the app leaves free for the keyboard. */
export function useKeyboardRoom(): number {
  const [height, setHeight] = useState(0)
  // The height is negative for a floating keyboard.
  useKeyboardDidShow(({ endCoordinates }) => setHeight(Math.max(0, endCoordinates.height)))
  useKeyboardDidHide(() => setHeight(0))
  const isWanted = useSyncExternalStore(watch, () => wishes > 0)
  return isWanted && isMadeByApp() ? height : 0
}

function watch(watcher: () => void) {
  watchers.add(watcher)
  return () => watchers.delete(watcher)
}

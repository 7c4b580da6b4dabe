import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState, useSyncExternalStore } from 'react'
import { Platform } from 'react-native'
import { softInput } from './softInput'
import { useKeyboardDidHide, useKeyboardDidShow } from './useKeyboard'

/**
 * A window that reaches below the system's bars makes no room for the keyboard. From Android 11 on even a window that
 * stays still is told the keyboard's height, so there the app makes the room itself, whatever the window.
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

/** While the screen is at the front it ends above Android's keyboard, so that everything on it can be reached. */
export function useRoomForKeyboard() {
  useFocusEffect(
    useCallback(() => {
      wish(1)
      return () => wish(-1)
    }, []),
  )
}

/** The room that the frame around the app leaves for the keyboard. */
export function useKeyboardRoom(): number {
  const [height, setHeight] = useState(0)
  // Less than nothing for a keyboard that floats.
  useKeyboardDidShow(({ endCoordinates }) => setHeight(Math.max(0, endCoordinates.height)))
  useKeyboardDidHide(() => setHeight(0))
  const isWanted = useSyncExternalStore(watch, () => wishes > 0)
  return isWanted && isMadeByApp() ? height : 0
}

function watch(watcher: () => void) {
  watchers.add(watcher)
  return () => watchers.delete(watcher)
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { softInput } from './softInput'

/** Keeps the window still under the keyboard while the screen is at the front. */
export function useAvoidSoftInputAdjustNothingFocusEffect() {
  useFocusEffect(
    useCallback(() => {
      // The screen that is leaving restores the default mode a moment later.
      const timer = setTimeout(() => softInput?.setAdjustNothing(), 100)
      return () => {
        clearTimeout(timer)
        softInput?.setDefaultMode()
      }
    }, []),
  )
}

import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import { type BackKeyHandler, useBackKey } from '@/platform/backKey'
import { useHoldScreen } from './swipeBack'

/**
 * Handles the back key for a part of a screen, unless another screen covers it. iPhones have no such key, and a swipe
 * would close the whole screen, so swiping is disabled meanwhile.
 */
export function useScreenBackKey(handler: BackKeyHandler, isEnabled = true) {
  const navigation = useContext(NavigationContext)
  useBackKey(() => (navigation?.isFocused() ?? true) && handler(), isEnabled, !navigation)
  useHoldScreen(isEnabled)
}

import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import { type BackKeyHandler, useBackKey } from '@/platform/backKey'
import { useHoldScreen } from './swipeBack'

/**
 * The back key for something that belongs to a screen, which is not asked while another screen covers it, or to none.
 * iPhones have no such key, and their swipe would close the screen: it is off for as long.
 */
export function useScreenBackKey(handler: BackKeyHandler, isEnabled = true) {
  const navigation = useContext(NavigationContext)
  useBackKey(() => (navigation?.isFocused() ?? true) && handler(), isEnabled, !navigation)
  useHoldScreen(isEnabled)
}

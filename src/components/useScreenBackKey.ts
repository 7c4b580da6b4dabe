import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import { type BackKeyHandler, useBackKey } from '@/platform/backKey'

/** The back key for something that belongs to a screen, which is not asked while another screen covers it, or to none. */
export function useScreenBackKey(handler: BackKeyHandler, isEnabled = true) {
  const navigation = useContext(NavigationContext)
  useBackKey(() => (navigation?.isFocused() ?? true) && handler(), isEnabled, !navigation)
}

import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { isIOS } from '@/res/device'
import { type BackKeyHandler, exitApp, useBackKey } from './backKey'
import { nativeToast } from './host'

type Options = {
  /** Called first. Returns true when it has handled the key. Only the function of the first rendering is used. */
  interceptor?: () => boolean
}

/** On the app's main screens, pressing the back key twice closes the app. */
export function useExitAppEffect({ interceptor }: Options = {}) {
  const navigation = useNavigation()
  const [press] = useState(() => doublePress(interceptor))
  // The listener stays for as long as the screen is mounted. If it were added at each return, it would come before that
  // of a hint that is still open on the screen.
  useBackKey(() => navigation.isFocused() && press())
}

function doublePress(interceptor?: () => boolean): BackKeyHandler {
  let lastPress = Number.NEGATIVE_INFINITY
  return () => {
    if (isIOS || interceptor?.()) return true
    const now = Date.now()
    if (now - lastPress > 2000) nativeToast('再按一次退出Orvela')
    else exitApp()
    lastPress = now
    return true
  }
}

import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { isIOS } from '@/res/device'
import { type BackKeyHandler, exitApp, useBackKey } from './backKey'
import { nativeToast } from './host'

type Options = {
  /** Asked first; true when it has dealt with the key. The one of the first drawing stays in force. */
  interceptor?: () => boolean
}

/** On the app's outermost screens the back key leaves the app when it is pressed twice. */
export function useExitAppEffect({ interceptor }: Options = {}) {
  const navigation = useNavigation()
  const [press] = useState(() => doublePress(interceptor))
  // It listens for as long as the screen is there: if it began anew at each return, it would be asked before a hint that
  // has stayed open on the screen.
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

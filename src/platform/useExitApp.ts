import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { isIOS } from '@/res/device'
import { addBackKeyListener, type BackKeyHandler, exitApp } from './backKey'
import { nativeToast } from './host'

type Options = {
  /** Asked first; true when it has dealt with the key. The one of the first drawing stays in force. */
  interceptor?: () => boolean
}

/** On the app's outermost screens the back key leaves the app when it is pressed twice. */
export function useExitAppEffect({ interceptor }: Options = {}) {
  const [press] = useState(() => doublePress(interceptor))
  useFocusEffect(
    useCallback(() => {
      const subscription = addBackKeyListener(press)
      return () => subscription.remove()
    }, [press]),
  )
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

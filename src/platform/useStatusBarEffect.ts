import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StatusBar, type StatusBarStyle } from 'react-native'
import { colors } from '@/res/colors'
import { isIOS } from '@/res/device'

type Options = { style?: StatusBarStyle; backgroundColor?: string }

/** Sets the status bar each time the screen comes to the front. Only the values of the first rendering are used. */
export function useStatusBarEffect(options: Options = {}) {
  const [{ style = 'dark-content', backgroundColor = colors.transparent }] = useState(options)
  useFocusEffect(
    useCallback(() => {
      StatusBar.setBarStyle(style)
      if (!isIOS) StatusBar.setBackgroundColor(backgroundColor)
    }, [style, backgroundColor]),
  )
}

import { useRef, useState } from 'react'
import type { TitleBarProps } from '@/components/TitleBar'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { closeScreen, type Navigation } from '@/core/navigation'
import { useRoomForKeyboard } from '@/platform/keyboardRoom'
import type { WebPageHandle } from '@/platform/WebPage.types'
import { barOf, type FirstPage } from './pageBar'

/**
 * Shared by all screens with a web page: the back button first goes through the visited pages, and the cross closes the
 * screen at once.
 */
export function useBrowser(navigation: Navigation, firstPage: FirstPage) {
  const page = useRef<WebPageHandle>(null)
  const [bar, setBar] = useState(() => barOf(firstPage))

  useRoomForKeyboard() // or Android's keyboard covers the fields of the page

  const leave = () => closeScreen(navigation)
  const goBack = () => {
    if (bar.canGoBack) page.current?.goBack()
    else leave()
  }
  // On the first page, the key and the swipe close the screen themselves.
  useScreenBackKey(() => {
    goBack()
    return true
  }, bar.canGoBack)

  const titleBar: TitleBarProps = {
    title: bar.titles[bar.url],
    actions: bar.buttons[bar.url],
    bottomLine: true,
    onBackPress: goBack,
    hideCloseButton: !bar.canGoBack,
    onClosePress: leave,
  }
  return { page, bar, setBar, titleBar }
}

import { useRef, useState } from 'react'
import type { TitleBarProps } from '@/components/TitleBar'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { closeScreen, type Navigation } from '@/core/navigation'
import type { WebPageHandle } from '@/platform/WebPage.types'
import { barOf, type FirstPage } from './pageBar'

/** What every screen that browses has in common: back leads through the pages first, the cross leaves at once. */
export function useBrowser(navigation: Navigation, firstPage: FirstPage) {
  const page = useRef<WebPageHandle>(null)
  const [bar, setBar] = useState(() => barOf(firstPage))

  const leave = () => closeScreen(navigation)
  const goBack = () => {
    if (bar.canGoBack) page.current?.goBack()
    else leave()
  }
  // Else the key and the swipe leave the screen by themselves.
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

import { appNavigationRef } from '@/core/appNavigation'
import { useBackKey } from '@/platform/backKey'

/** Navigators handle a phone's back key themselves, but not the keys that replace it in a browser. */
export function useBackLeavesScreen() {
  useBackKey(() => {
    if (!appNavigationRef.isReady() || !appNavigationRef.canGoBack()) return false
    appNavigationRef.goBack()
    return true
  })
}

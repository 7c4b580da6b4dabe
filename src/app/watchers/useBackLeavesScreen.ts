import { appNavigationRef } from '@/core/appNavigation'
import { useBackKey } from '@/platform/backKey'

/** Navigators listen to a phone's back key themselves, but not to the keys that stand for it in a browser. */
export function useBackLeavesScreen() {
  useBackKey(() => {
    if (!appNavigationRef.isReady() || !appNavigationRef.canGoBack()) return false
    appNavigationRef.goBack()
    return true
  })
}

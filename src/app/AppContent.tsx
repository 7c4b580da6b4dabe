import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { LayerHost } from '@/components/Layer'
import { Overlay } from '@/components/overlay/Overlay'
import { appNavigationRef } from '@/core/appNavigation'
import { useHttpQueryAppOnlineManager } from '@/core/query/queryHooks'
import { store } from '@/core/store/store'
import { ServerMaintainingModal } from '@/screens/maintenance/ServerMaintainingModal'
import { VideoModal } from '@/screens/opening/VideoModal'
import { AppNavigator } from './AppNavigator'
import { preloadScreen } from './RouteScreen'
import { allowedRoutes } from './routes'
import { startUp } from './startUp'
import { useBackLeavesScreen } from './watchers/useBackLeavesScreen'
import { useSplashScreenHide } from './watchers/useSplashScreenHide'
import { useVcsCheckVersionTip } from './watchers/useVcsCheckVersionTip'
import { useVcsServerMaintainingMessages } from './watchers/useVcsServerMaintainingMessages'

/** Screens have no addresses. Otherwise tabs would be links in a browser, and lead nowhere. */
const noAddresses = { enabled: false, prefixes: [] }

/** Draws nothing until the first screen is ready. The host's launch screen stays visible meanwhile. */
export function AppContent() {
  const [isReady, setIsReady] = useState(false)
  useBackLeavesScreen()
  useSplashScreenHide()
  useVcsCheckVersionTip()
  useVcsServerMaintainingMessages()
  useHttpQueryAppOnlineManager()
  useEffect(() => {
    void startUp()
      .then(() => preloadScreen(allowedRoutes(store.getState().auth)[0]!))
      .finally(() => setIsReady(true))
  }, [])

  if (!isReady) return null
  return (
    <NavigationContainer
      ref={appNavigationRef}
      onUnhandledAction={ignoreUnknownRoute}
      linking={noAddresses}
      documentTitle={{ enabled: false }}
    >
      <LayerHost>
        <AppNavigator />
        <VideoModal />
        <Overlay />
        <ServerMaintainingModal />
      </LayerHost>
    </NavigationContainer>
  )
}

/** Opening a screen that the sign-in state doesn't allow does nothing. */
function ignoreUnknownRoute() {}

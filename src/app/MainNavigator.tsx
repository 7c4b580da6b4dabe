import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, useEffect } from 'react'
import { ScreenBoundary } from '@/components/ScreenBoundary'
import { useRootSelector } from '@/core/store/hooks'
import { coveredScreen } from '@/platform/coveredScreen'
import { preloadScreen, RouteScreen } from './RouteScreen'
import { allowedRoutes } from './routes'

const Stack = createNativeStackNavigator()

export function MainNavigator() {
  const auth = useRootSelector((state) => state.auth)
  const isSwipeBackOn = useRootSelector((state) => state.gestureEnable)
  useEffect(() => {
    if (auth !== 'unlogin') return
    // While the advisor types, the main tabs are made ready; the sign-in screen itself comes first.
    const preloading = setTimeout(() => preloadScreen('Main'), 1000)
    return () => clearTimeout(preloading)
  }, [auth])
  return (
    <Stack.Navigator
      screenLayout={({ children }) => (
        <coveredScreen.Screen>
          <ScreenBoundary>{children}</ScreenBoundary>
        </coveredScreen.Screen>
      )}
      screenOptions={{
        ...coveredScreen.stackOptions,
        headerShown: false,
        gestureEnabled: isSwipeBackOn,
        animationTypeForReplace: 'push',
        animation: 'slide_from_right',
      }}
    >
      {allowedRoutes(auth).map((name) => (
        <Stack.Screen
          key={name}
          // A new sign-in state starts a new stack: no page of the advisor before stays under the sign-in screen.
          navigationKey={auth}
          name={name}
          component={RouteScreen as ComponentType}
          options={screenOptions[name]}
        />
      ))}
    </Stack.Navigator>
  )
}

const screenOptions: Record<string, { animation?: 'slide_from_bottom'; gestureEnabled?: boolean }> = {
  PDF: { animation: 'slide_from_bottom' },
  // Start-up waits for the guide's own button.
  SplashGuide: { gestureEnabled: false },
  // Leaving it costs the answers, so it asks first.
  PrivateWhiteListExamination: { gestureEnabled: false },
}

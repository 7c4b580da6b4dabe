import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, useEffect } from 'react'
import { ScreenBoundary } from '@/components/ScreenBoundary'
import { heldScreens } from '@/components/swipeBack'
import { useRootSelector } from '@/core/store/hooks'
import type { Auth } from '@/core/store/slices/auth'
import { coveredScreen } from '@/platform/coveredScreen'
import { preloadScreen, RouteScreen } from './RouteScreen'
import { allowedRoutes } from './routes'

const Stack = createNativeStackNavigator()

/**
 * The screens to load in advance while the app is used: the tabs during the sign-in, and then those that are opened
 * most. Only one is loaded each second, so that a touch never has to wait for long.
 */
const nextScreens: Record<Auth, string[]> = {
  splashing: [],
  unlogin: ['Main'],
  logined: [
    'CustomerDetail',
    'CustomerDynamic',
    'Performance',
    'AllFund',
    'SingleFundDetail',
    'CustomerHoldDetail',
    'VQMainPlanDetail',
    'Poster',
    'Web',
  ],
}

export function MainNavigator() {
  const auth = useRootSelector((state) => state.auth)
  const isSwipeBackOn = useRootSelector((state) => state.gestureEnable)
  const held = heldScreens.useValue()
  useEffect(() => {
    const screens = nextScreens[auth].values()
    const preloading = setInterval(() => {
      const { value, done } = screens.next()
      if (done) clearInterval(preloading)
      else void preloadScreen(value)
    }, 1000)
    return () => clearInterval(preloading)
  }, [auth])
  return (
    <Stack.Navigator
      screenLayout={({ children }) => (
        <coveredScreen.Screen>
          <ScreenBoundary>{children}</ScreenBoundary>
        </coveredScreen.Screen>
      )}
      screenOptions={({ route }) => ({
        ...coveredScreen.stackOptions,
        headerShown: false,
        gestureEnabled: isSwipeBackOn && !held.includes(route.key),
        // From iOS 26 on, a swipe could otherwise begin anywhere, even on a chart or the gesture password.
        fullScreenGestureEnabled: false,
        animationTypeForReplace: 'push',
        animation: route.name === 'PDF' ? 'slide_from_bottom' : 'slide_from_right',
      })}
    >
      {allowedRoutes(auth).map((name) => (
        <Stack.Screen
          key={name}
          // Another sign-in state starts a new stack, so that no screen of the last advisor stays below the sign-in
          // screen.
          navigationKey={auth}
          name={name}
          component={RouteScreen as ComponentType}
        />
      ))}
    </Stack.Navigator>
  )
}

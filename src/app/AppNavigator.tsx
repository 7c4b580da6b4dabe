/*
 * Puts an outer native stack with a single route around `MainNavigator`, whose nested stack holds
 * the actual screens; here the back gesture is enabled on iOS only.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { isIOS } from '@/res/device'
import { MainNavigator } from './MainNavigator'

const Stack = createNativeStackNavigator()

export function AppNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        gestureEnabled: isIOS,
        animationTypeForReplace: 'push',
        animation: 'slide_from_bottom',
      }}
    >
      <Stack.Screen name="MainNavigator" component={MainNavigator} />
    </Stack.Navigator>
  )
}

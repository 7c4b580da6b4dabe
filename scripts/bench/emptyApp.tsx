import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

const Stack = createNativeStackNavigator()

/** An app with one word on one screen, to measure the time that the libraries take. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Empty" component={() => <Text accessibilityRole="button">登录</Text>} />
    </Stack.Navigator>
  </NavigationContainer>
))

import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { store } from '@/core/store/store'
import { Text } from './basics'
import { ScreenBoundary } from './ScreenBoundary'

const Stack = createNativeStackNavigator()
let isBroken = true

function Friends() {
  if (isBroken) throw new Error('a field is missing')
  return <Text>好友</Text>
}

test('a broken screen says so and opens anew at a touch', () => {
  jest.spyOn(console, 'error').mockImplementation() // the framework reports what was caught
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
          <Stack.Screen name="Friends" component={Friends} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  isBroken = false
  fireEvent.press(screen.getByText('页面出错了，点击重试'))
  expect(screen.getByText('好友')).toBeTruthy()
})

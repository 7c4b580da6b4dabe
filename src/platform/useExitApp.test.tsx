import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { addBackKeyListener, exitApp } from './hardwareBackKey'
import { host } from './hostModule'
import { useExitAppEffect } from './useExitApp'

jest.mock('@/res/device', () => ({ ...jest.requireActual('@/res/device'), isIOS: false }))
jest.mock('./hardwareBackKey', () => ({ addBackKeyListener: jest.fn(() => ({ remove() {} })), exitApp: jest.fn() }))

const Stack = createNativeStackNavigator()
let isPanelOpen = false

function Tabs() {
  useExitAppEffect({
    interceptor() {
      const wasOpen = isPanelOpen
      isPanelOpen = false
      return wasOpen
    },
  })
  return null
}

test('the second press within two seconds leaves the app', () => {
  jest.useFakeTimers()
  const toast = jest.spyOn(host.module, 'toast')
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const press = jest.mocked(addBackKeyListener).mock.lastCall?.[0]
  const pressAfter = (milliseconds: number) =>
    act(() => {
      jest.advanceTimersByTime(milliseconds)
      press?.()
    })

  isPanelOpen = true
  pressAfter(0)
  expect(toast).not.toHaveBeenCalled() // the press only closed the panel
  pressAfter(100)
  pressAfter(2001)
  expect(toast).toHaveBeenCalledTimes(2)
  expect(exitApp).not.toHaveBeenCalled()
  pressAfter(2000)
  expect(exitApp).toHaveBeenCalledTimes(1)
})

import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useState } from 'react'
import { useBackKey } from './backKey'
import { type BackKeyHandler, exitApp } from './hardwareBackKey'
import { host } from './hostModule'
import { useExitAppEffect } from './useExitApp'

let mockListeners: BackKeyHandler[] = []

jest.mock('@/res/device', () => ({ ...jest.requireActual('@/res/device'), isIOS: false }))
jest.mock('./hardwareBackKey', () => ({
  addBackKeyListener(handler: BackKeyHandler) {
    mockListeners = [handler, ...mockListeners]
    return {
      remove() {
        mockListeners = mockListeners.filter((other) => other !== handler)
      },
    }
  },
  exitApp: jest.fn(),
}))

const Stack = createNativeStackNavigator()
const navigation = createNavigationContainerRef()
let openHint: () => void
let isPanelOpen = false

function Tabs() {
  const [isHintOpen, setIsHintOpen] = useState(false)
  openHint = () => setIsHintOpen(true)
  useExitAppEffect({
    interceptor() {
      const wasOpen = isPanelOpen
      isPanelOpen = false
      return wasOpen
    },
  })
  return isHintOpen ? <Hint onClose={() => setIsHintOpen(false)} /> : null
}

function Hint({ onClose }: { onClose: () => void }) {
  useBackKey(() => {
    onClose()
    return true
  })
  return null
}

const Page = () => null

test('the second press within two seconds leaves the app, but not before what is open in it is closed', () => {
  jest.useFakeTimers()
  const toast = jest.spyOn(host.module, 'toast')
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Tabs} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const pressAfter = (milliseconds: number) =>
    act(() => {
      jest.advanceTimersByTime(milliseconds)
      mockListeners.some((listener) => listener())
    })

  isPanelOpen = true
  act(() => openHint())
  act(() => navigation.dispatch(StackActions.push('Page'))) // a notification that was tapped
  act(() => navigation.goBack())
  pressAfter(0) // closes the hint
  pressAfter(0) // and the panel
  expect(toast).not.toHaveBeenCalled()

  pressAfter(100)
  pressAfter(2001)
  expect(toast).toHaveBeenCalledTimes(2)
  expect(exitApp).not.toHaveBeenCalled()
  pressAfter(2000)
  expect(exitApp).toHaveBeenCalledTimes(1)
})

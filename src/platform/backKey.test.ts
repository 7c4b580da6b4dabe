import { renderHook } from '@testing-library/react-native'
import { useBackKey } from './backKey'
import type { BackKeyHandler } from './hardwareBackKey'

const mockListeners: BackKeyHandler[] = []
jest.mock('./hardwareBackKey', () => ({
  addBackKeyListener(handler: BackKeyHandler) {
    mockListeners.unshift(handler)
    return { remove: () => void mockListeners.splice(mockListeners.indexOf(handler), 1) }
  },
}))

test('what lies over the app answers before a screen that opens below it later', () => {
  const answered: string[] = []
  const answer = (name: string) => () => answered.push(name) > 0
  const press = () => mockListeners.some((listener) => listener())

  const cover = renderHook(() => useBackKey(answer('cover'), true, true))
  press()
  const screen = renderHook(() => useBackKey(answer('screen')))
  press()
  cover.unmount()
  press()
  screen.unmount()
  expect(press()).toBe(false)
  expect(answered).toEqual(['cover', 'cover', 'screen'])
})

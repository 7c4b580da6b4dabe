/*
 * Runs the selector against the real store and storage modules, with only the restart replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { asyncStore } from '@/platform/asyncStore'
import { host } from '@/platform/hostModule'
import { restartApp } from '@/platform/lifecycle'
import { settings } from '@/platform/settings'
import { EnvSelector } from './EnvSelector'

// Replaced so that the test can watch the restart.
jest.mock('@/platform/lifecycle', () => ({ restartApp: jest.fn() }))

test('the app restarts into the chosen environment once that is stored, and past the splash screen', async () => {
  store.dispatch(updateAuth('logined'))
  await asyncStore.setItem('@EnvDomain', settings.ovlDomains.Test)
  // Reads the storage at the moment of the restart, so the check below fails if the restart comes
  // before the new domain is written.
  const atRestart = jest.fn()
  jest.mocked(restartApp).mockImplementation(async () => atRestart(await asyncStore.getItem('@EnvDomain')))
  render(<EnvSelector />)
  // Lets the stored domain arrive before anything is pressed.
  await act(async () => {})
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))

  // The stored environment is still the selected one, so the button must do nothing.
  await press('确定环境选择')
  expect(restartApp).not.toHaveBeenCalled()
  await press('发布机环境')
  await press('确定环境选择')
  expect(atRestart).toHaveBeenCalledWith(settings.ovlDomains.Fabuji)
  expect(host.module.setAuthFlag).toHaveBeenLastCalledWith({ value: 'logined' })
})

import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { fastStore } from '@/platform/fastStore'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { MMKVKeys, useMMKVBooleanByUser } from './userFlags'

const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children })
const renderFlag = () =>
  renderHook(() => useMMKVBooleanByUser(MMKVKeys.WealthAdvisorCollapsed, true), { wrapper }).result
const signIn = (userId: string) => act(() => void store.dispatch(setUserId(userId)))

test('each advisor has flags of their own', () => {
  const result = renderFlag()

  signIn('A')
  expect(result.current[0]).toBe(true)
  act(() => result.current[1](false))
  expect(result.current[0]).toBe(false)
  signIn('B')
  expect(result.current[0]).toBe(true)
  signIn('A')
  expect(result.current[0]).toBe(false)
})

test('an unreadable flag counts as absent, and a full device does not keep a layer open', () => {
  fastStore.set(`${MMKVKeys.WealthAdvisorCollapsed}.C`, '')
  signIn('C')
  const result = renderFlag()
  expect(result.current[0]).toBe(true)
  jest.spyOn(fastStore, 'set').mockImplementation(() => {
    throw new Error('full')
  })
  act(() => result.current[1](false))
  expect(result.current[0]).toBe(true)
})

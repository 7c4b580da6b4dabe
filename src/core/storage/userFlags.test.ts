import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { setUserId } from '../store/slices/userId'
import { store } from '../store/store'
import { MMKVKeys, useMMKVBooleanByUser } from './userFlags'

test('each advisor has flags of their own', () => {
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children })
  const { result } = renderHook(() => useMMKVBooleanByUser(MMKVKeys.WealthAdvisorCollapsed, true), { wrapper })
  const signIn = (userId: string) => act(() => void store.dispatch(setUserId(userId)))

  signIn('A')
  expect(result.current[0]).toBe(true)
  act(() => result.current[1](false))
  expect(result.current[0]).toBe(false)
  signIn('B')
  expect(result.current[0]).toBe(true)
  signIn('A')
  expect(result.current[0]).toBe(false)
})

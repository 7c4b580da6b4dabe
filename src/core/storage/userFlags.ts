import { useSyncExternalStore } from 'react'
import { fastStore } from '@/platform/fastStore'
import { useLogin } from '../store/hooks'

/** Small view settings that are read while a view is drawn. */
export const MMKVKeys = {
  Test: 'Test',
  WealthAdvisorCollapsed: 'WealthAdvisorCollapsed',
  WealthAdvisorGuideFlag: 'WealthAdvisorGuideFlag',
  TervaleRightsModalLastShowDate: 'TervaleRightsModalLastShowDate',
  /** The one entry of the device's and not of an advisor's. */
  OpeningBannerJson: 'OpeningBannerJson',
} as const

export function generateMMKVKeyByUser(name: string, userId?: string): string {
  return userId ? `${name}.${userId}` : name
}

export function useMMKVBooleanByUser(name: string, defaultValue = false): [boolean, (value: boolean) => void] {
  const [value = defaultValue, setValue] = useMMKVObjectByUser<boolean>(name)
  return [value, setValue]
}

export function useMMKVNumberByUser(name: string): [number | undefined, (value: number) => void] {
  return useMMKVObjectByUser<number>(name)
}

export function useMMKVObjectByUser<Value>(name: string): [Value | undefined, (value: Value) => void] {
  const [text, setText] = useMMKVStringByUser(name)
  return [text === undefined ? undefined : JSON.parse(text), (value) => setText(JSON.stringify(value))]
}

export function useMMKVStringByUser(name: string): [string | undefined, (value: string) => void] {
  const { userId } = useLogin()
  const key = generateMMKVKeyByUser(name, userId)
  const text = useSyncExternalStore(fastStore.subscribe, () => fastStore.get(key))
  return [text, (value) => fastStore.set(key, value)]
}

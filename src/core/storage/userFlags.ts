import { useSyncExternalStore } from 'react'
import { fastStore } from '@/platform/fastStore'
import { logger } from '@/platform/logger'
import { useLogin } from '../store/hooks'

/** Small settings of views. They are read synchronously, while a view is drawn. */
export const MMKVKeys = {
  Test: 'Test',
  WealthAdvisorCollapsed: 'WealthAdvisorCollapsed',
  WealthAdvisorGuideFlag: 'WealthAdvisorGuideFlag',
  TervaleRightsModalLastShowDate: 'TervaleRightsModalLastShowDate',
  /** The only entry that belongs to the device and not to an advisor. */
  OpeningBannerJson: 'OpeningBannerJson',
} as const

export function generateMMKVKeyByUser(name: string, userId?: string): string {
  return userId ? `${name}.${userId}` : name
}

export function useMMKVBooleanByUser(name: string, defaultValue = false): [boolean, (value: boolean) => void] {
  const [value = defaultValue, setValue] = useEntry(name, fastStore.getBoolean)
  return [value, setValue]
}

export function useMMKVNumberByUser(name: string): [number | undefined, (value: number) => void] {
  return useEntry(name, fastStore.getNumber)
}

export function useMMKVObjectByUser<Value>(name: string): [Value | undefined, (value: Value) => void] {
  const [text, setText] = useMMKVStringByUser(name)
  return [parse(text), (value) => setText(JSON.stringify(value))]
}

export function useMMKVStringByUser(name: string): [string | undefined, (value: string) => void] {
  return useEntry(name, fastStore.get)
}

function useEntry<Value extends string | number | boolean>(
  name: string,
  read: (key: string) => Value | undefined,
): [Value | undefined, (value: Value) => void] {
  const { userId } = useLogin()
  const key = generateMMKVKeyByUser(name, userId)
  const value = useSyncExternalStore(fastStore.subscribe, () => read(key))
  const setValue = (newValue: Value) => {
    try {
      fastStore.set(key, newValue)
    } catch (error) {
      // On a full device the layer that this value closes still closes. It only opens again the next time.
      logger('UserFlags', `not stored: ${name}`, error)
    }
  }
  return [value, setValue]
}

function parse(text = '') {
  try {
    return JSON.parse(text)
  } catch {
    return undefined // unreadable text counts as absent
  }
}

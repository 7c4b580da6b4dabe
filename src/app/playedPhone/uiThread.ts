// Phones copy a worklet and everything that it reads to the UI thread. The app ends if something can't be copied, such
// as a gesture. Tests have only one thread, but here the worklets library copies all the same.

import { Component } from 'react'

jest.mock('react-native-worklets/lib/module/WorkletsModule/NativeWorklets', () => ({
  WorkletsModule: new Proxy({}, { get: () => () => ({ __serializableRef: true }) }),
}))
jest.mock('react-native-worklets/lib/module/memory/serializableMappingCache', () =>
  jest.requireActual('react-native-worklets/lib/module/memory/serializableMappingCache.native'),
)
// This exists only on phones.
jest.mock(
  '../../../node_modules/react-native-worklets/lib/module/debug/errors',
  () => ({ registerWorkletStackDetails() {} }),
  { virtual: true },
)
jest.mock('react-native-worklets/lib/module/threads', () => {
  const threads = jest.requireActual('react-native-worklets/lib/module/threads')
  return {
    ...threads,
    scheduleOnUI(...job: unknown[]) {
      mockCopy(job)
      threads.scheduleOnUI(...job)
    },
  }
})
// A gesture is passed to the UI thread like a shared value.
jest.mock('react-native-reanimated/lib/module/valueSetter', () => {
  const { valueSetter } = jest.requireActual('react-native-reanimated/lib/module/valueSetter')
  return {
    valueSetter(sharedValue: unknown, value: unknown, isForced?: boolean) {
      mockCopy(value)
      valueSetter(sharedValue, value, isForced)
    },
  }
})

// In tests a drawn view is used as its own number.
Object.assign(globalThis, {
  __customSerializationRegistry: [{ determine: (value: unknown) => value instanceof Component, pack: () => 0 }],
})

function mockCopy(value: unknown) {
  const { createSerializable } = jest.requireActual('react-native-worklets/lib/module/memory/serializable.native')
  // While the library believes that it runs on another thread, it doesn't lock the copies. The test goes on using them.
  const thread = globalThis.__RUNTIME_KIND
  globalThis.__RUNTIME_KIND = 2
  try {
    createSerializable(value)
  } finally {
    globalThis.__RUNTIME_KIND = thread
  }
}

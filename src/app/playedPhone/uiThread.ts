// Phones copy a worklet, with all that it reads, to the UI thread, and end the app for what can't be copied, such as a
// gesture. Tests have one thread; here the worklets library does its copying all the same.

import { Component } from 'react'

jest.mock('react-native-worklets/lib/module/WorkletsModule/NativeWorklets', () => ({
  WorkletsModule: new Proxy({}, { get: () => () => ({ __serializableRef: true }) }),
}))
jest.mock('react-native-worklets/lib/module/memory/serializableMappingCache', () =>
  jest.requireActual('react-native-worklets/lib/module/memory/serializableMappingCache.native'),
)
// Only phones have this one.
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
// Gestures reach the UI thread as a shared value.
jest.mock('react-native-reanimated/lib/module/valueSetter', () => {
  const { valueSetter } = jest.requireActual('react-native-reanimated/lib/module/valueSetter')
  return {
    valueSetter(sharedValue: unknown, value: unknown, isForced?: boolean) {
      mockCopy(value)
      valueSetter(sharedValue, value, isForced)
    },
  }
})

// In tests a drawn view stands for its number.
Object.assign(globalThis, {
  __customSerializationRegistry: [{ determine: (value: unknown) => value instanceof Component, pack: () => 0 }],
})

function mockCopy(value: unknown) {
  const { createSerializable } = jest.requireActual('react-native-worklets/lib/module/memory/serializable.native')
  // Said to be another thread, the library doesn't lock what it has copied: the test's only thread goes on with it.
  const thread = globalThis.__RUNTIME_KIND
  globalThis.__RUNTIME_KIND = 2
  try {
    createSerializable(value)
  } finally {
    globalThis.__RUNTIME_KIND = thread
  }
}

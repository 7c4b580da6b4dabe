import { DeviceEventEmitter } from 'react-native'

/** Events sent by parts of the app or by the phone to all present listeners. */
export const deviceEvents = {
  on<Payload>(name: string, handler: (payload: Payload) => void): { remove(): void } {
    return DeviceEventEmitter.addListener(name, handler)
  },
  emit(name: string, payload?: unknown) {
    DeviceEventEmitter.emit(name, payload)
  },
}

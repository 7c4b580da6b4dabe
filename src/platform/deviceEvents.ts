import { DeviceEventEmitter } from 'react-native'

/** Events that parts of the app, or the phone, send to whoever listens at that moment. */
export const deviceEvents = {
  on<Payload>(name: string, handler: (payload: Payload) => void): { remove(): void } {
    return DeviceEventEmitter.addListener(name, handler)
  },
  emit(name: string, payload?: unknown) {
    DeviceEventEmitter.emit(name, payload)
  },
}

import type { Device } from './device'

/** In a browser the app behaves as on an Android phone. */
export const device: Device = { os: 'android', isTablet: false }

export const os = device.os
export const isIOS = os === 'ios'
export const canUseNativeDriver = false

import type { Device } from './device'

/** A browser plays an Android phone. */
export const device: Device = { os: 'android', isTablet: false }

export const os = device.os
export const isIOS = os === 'ios'
export const canUseNativeDriver = false

import { Platform } from 'react-native'

export type OperatingSystem = 'android' | 'ios'
export type Device = { os: OperatingSystem; isTablet: boolean }

/** The only place that knows on which phone the app runs. */
export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isTablet: Platform.OS === 'ios' && (Platform.isPad || Platform.isTV),
}

const os = device.os
export const isIOS = os === 'ios'
/** Whether simple animations can run natively, outside the script's thread. */
export const canUseNativeDriver = true

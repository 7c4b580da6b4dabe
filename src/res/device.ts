import { Platform } from 'react-native'

export type OperatingSystem = 'android' | 'ios'
export type Device = { os: OperatingSystem; isTablet: boolean }

/** The only place that knows which phone the app runs on. */
export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isTablet: Platform.OS === 'ios' && (Platform.isPad || Platform.isTV),
}

const os = device.os
export const isIOS = os === 'ios'
/** Whether simple movements can run beside the script instead of in it. */
export const canUseNativeDriver = true

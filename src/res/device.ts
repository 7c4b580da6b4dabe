import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native'

export type OperatingSystem = 'android' | 'ios'
export type Device = {
  os: OperatingSystem
  isTablet: boolean
  /** The window as it was when the app started; the app is made for one upright size. */
  window: { width: number; height: number }
  statusBarHeight: number
  pixelRatio: number
}

const { width, height } = Dimensions.get('window')

/** The only place that knows which phone the app runs on. */
export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isTablet: Platform.OS === 'ios' && (Platform.isPad || Platform.isTV),
  window: { width, height },
  statusBarHeight: StatusBar.currentHeight ?? 0,
  pixelRatio: PixelRatio.get(),
}

const os = device.os
export const isIOS = os === 'ios'
/** Whether simple movements can run beside the script instead of in it. */
export const canUseNativeDriver = true

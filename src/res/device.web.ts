import type { Device } from './device'

/** The drawn phone frame lays a status bar over the page. */
const statusBarHeight = window.parent === window ? 0 : 44

/** A browser plays an Android phone, whose window begins below the status bar. */
export const device: Device = {
  os: 'android',
  isTablet: false,
  window: { width: window.innerWidth, height: window.innerHeight - statusBarHeight },
  statusBarHeight,
  pixelRatio: window.devicePixelRatio || 1,
}

export const os = device.os
export const isIOS = os === 'ios'
export const canUseNativeDriver = false

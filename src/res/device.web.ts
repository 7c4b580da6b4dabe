import type { Device } from './device'

const isInPhoneFrame = window.parent !== window

/** A browser plays an Android phone. Inside the drawn phone frame a status bar lies over the page. */
export const device: Device = {
  os: 'android',
  isTablet: false,
  window: { width: window.innerWidth, height: window.innerHeight },
  statusBarHeight: isInPhoneFrame ? 44 : 0,
  pixelRatio: window.devicePixelRatio || 1,
}

export const os = device.os
export const isIOS = os === 'ios'

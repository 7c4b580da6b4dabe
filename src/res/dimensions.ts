import { device, isIOS } from './device'

const { width: sw, height: sh } = device.window

/** True on an iPhone whose screen has a notch and a home indicator. */
export function isIPhoneX(): boolean {
  return isIOS && !device.isTablet && (sw >= 780 || sh >= 780)
}

const hasNotch = isIPhoneX()
const statusBarHeight = isIOS ? (hasNotch ? 44 : 20) : device.statusBarHeight
const titleBarHeight = 44

/** Room to leave below the last content and below bottom buttons. */
export const DANGEROUS_AREA_HEIGHT = hasNotch ? 28 : 0

let deviceHeight = isIOS ? sh : sh + statusBarHeight

/** Some Android phones report less than they give: the app's own height counts if it is greater. */
export function noteAppHeight(height: number) {
  deviceHeight = Math.max(deviceHeight, height)
}

export const dimensions = {
  sw,
  sh,
  cw: sw - 24,
  get deviceHeight() {
    return deviceHeight
  },
  insetsTop: hasNotch ? 44 : 0,
  insetsBottom: hasNotch ? 34 : 0,
  statusBarHeight,
  titleBarHeight,
  topBarsHeight: statusBarHeight + titleBarHeight,
  naviHeaderHeight: statusBarHeight + titleBarHeight,
  bottomTabBarHeight: 50,
  bottomTabBarOffset: 82,
  bottomButtonHeight: hasNotch ? 82 : 48,
  hair: 1 / device.pixelRatio,
  h: 12,
  ht: 24,
  h2: 14,
  hitSlop: { top: 12, left: 12, bottom: 12, right: 12 },
  backdropOpacity: 0.4,
  modalRadius: 8,
  chartDashFromX: 58,
  chartPercentsFromX: 53,
  dangerousAreaHeight: DANGEROUS_AREA_HEIGHT,
} as const

import { PixelRatio } from 'react-native'
import { device, isIOS } from './device'
import { getScreen } from './screen'

const { width: sw, height: deviceHeight, top: statusBarHeight, bottom: insetsBottom } = getScreen()

/** True on iPhones with a home indicator instead of a button. */
export function isIPhoneX(): boolean {
  return isIOS && !device.isTablet && insetsBottom > 0
}

const titleBarHeight = 44

/** The space below the last content and below buttons at the bottom. */
export const DANGEROUS_AREA_HEIGHT = isIPhoneX() ? 28 : 0

export const dimensions = {
  sw,
  /** On Android without the status bar. */
  sh: isIOS ? deviceHeight : deviceHeight - statusBarHeight,
  cw: sw - 24,
  deviceHeight,
  insetsBottom,
  statusBarHeight,
  titleBarHeight,
  topBarsHeight: statusBarHeight + titleBarHeight,
  naviHeaderHeight: statusBarHeight + titleBarHeight,
  bottomTabBarHeight: 50,
  bottomTabBarOffset: 82,
  bottomButtonHeight: 48 + insetsBottom,
  hair: 1 / PixelRatio.get(),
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

/**
 * The thickness of a line of several device pixels. A desk's ordinary monitor has one where a phone has three, and would
 * draw it as a beam.
 */
export const hairs = (count: number) => (dimensions.hair > 0.5 ? Math.ceil(count / 3) : count * dimensions.hair)

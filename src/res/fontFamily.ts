import { isIOS } from './device'

/** Phones draw Chinese, letters and figures from one system typeface by themselves. */
export const fontFamily: string | undefined = undefined

/** For figures that stand out; Android has no such typeface. */
export const figureFontFamily = isIOS ? 'DINAlternate-Bold' : fontFamily

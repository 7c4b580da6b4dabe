import { isIOS } from './device'

/** Phones use one system typeface for Chinese, letters and figures by default. */
export const fontFamily: string | undefined = undefined

/** The typeface of prominent figures. Android has none for them. */
export const figureFontFamily = isIOS ? 'DINAlternate-Bold' : fontFamily

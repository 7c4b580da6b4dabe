/**
 * The page sets a typeface that has Chinese, letters and figures (public/index.html). By default the framework would
 * take figures from another one, and they would not line up with the text beside them.
 */
export const fontFamily = 'inherit'
export const figureFontFamily = fontFamily

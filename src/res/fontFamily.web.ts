/**
 * The page names a typeface that has Chinese, letters and figures (public/index.html). Left to the framework, figures
 * would come from another one and stand at another height than the text beside them.
 */
export const fontFamily = 'inherit'
export const figureFontFamily = fontFamily

/** Phones draw Chinese, letters and figures from one system typeface by themselves. */
export const fontFamily: string | undefined = undefined

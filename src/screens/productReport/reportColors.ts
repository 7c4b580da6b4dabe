/** Colours that only the report uses. */
export const REPORT_GROUND = '#F6EFDF'
export const REPORT_BROWN = '#9A6A2F'
export const REPORT_RED = '#FC5139'
export const CHART_TEXT = '#333333'

/**
 * The phone's own typeface for HTML pages that the app writes itself. Web views would use one with serifs by default.
 */
export const pageFont = `-apple-system, 'Noto Sans SC', 'Noto Sans CJK SC', sans-serif`

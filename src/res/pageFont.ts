/** The phone's own typeface, for pages of HTML that the app writes itself; web views would take one with serifs. */
export const pageFont = `-apple-system, 'Noto Sans SC', 'Noto Sans CJK SC', sans-serif`

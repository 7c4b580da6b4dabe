/** The address of one of the company's pages: `webPage('/shop/weekNews', { id: '7' })`. */
export const webPage = (path: string, query: Record<string, string> = {}) =>
  `/wechat/#${path}${Object.keys(query).length ? `?${new URLSearchParams(query)}` : ''}`

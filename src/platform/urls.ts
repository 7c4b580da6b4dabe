export type UrlParams = Record<string, string | number | boolean | null | undefined>

/**
 * Adds parameters to a link and leaves out those without a value. The company's own pages read their parameters after
 * the "#", so they are appended at the very end. A `URL` object would put them before the "#".
 */
export function concatUrlParams({ url, params }: { url: string; params: UrlParams }): string {
  const added = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&')
  if (!added) return url
  const lastPart = url.slice(url.indexOf('#') + 1)
  if (!lastPart.includes('?')) return `${url}?${added}`
  return /[?&]$/.test(url) ? url + added : `${url}&${added}`
}

/**
 * For values that links carry unescaped. Escapes only the characters that would end or change the value: % & # + and
 * blanks.
 */
export function escapeUrlValue(value: string): string {
  return value.replace(/[%&#+\s]/g, encodeURIComponent)
}

export type UrlParams = Record<string, string | number | boolean | null | undefined>

/**
 * Adds parameters to a link; absent ones are left out. The company's own pages read them from behind the "#" of their
 * address, so they go to the very end, where a URL object would not put them.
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

/** For values that links carry as they are: escapes only what would end or change them (% & # + and blanks). */
export function escapeUrlValue(value: string): string {
  return value.replace(/[%&#+\s]/g, encodeURIComponent)
}

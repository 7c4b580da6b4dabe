/** The full address of a file, from its path on the server. */
export function serverUrl(path: string, domain: string): string {
  if (!path || path.startsWith('http')) return path
  return domain + (path.startsWith('/') ? '' : '/') + path
}

/** The full address of a file that the server names by its path. */
export function serverUrl(path: string, domain: string): string {
  if (!path || path.startsWith('http')) return path
  return domain + (path.startsWith('/') ? '' : '/') + path
}

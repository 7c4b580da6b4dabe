/**
 * Hosts under ".example" exist nowhere. The stand-in server plays their pages below "/sites", because a browser lets an
 * app look into pages of its own origin only. The app sees their real addresses all the same.
 */
const sites = `${window.location.origin}/sites/`

export const playedAddress = (url: string) => url.replace(/^https?:\/\/(?=[\w.-]+\.example(?:[/?#]|$))/i, sites)

export const realAddress = (url: string) => (url.startsWith(sites) ? `https://${url.slice(sites.length)}` : url)

/**
 * Sites under ".example" don't exist. The stand-in server plays their pages below "/sites", since a browser lets the
 * app access only pages of its own origin. The rest of the app uses their real addresses.
 */
const sites = `${window.location.origin}/sites/`

export const playedAddress = (url: string) => url.replace(/^https?:\/\/(?=[\w.-]+\.example(?:[/?#]|$))/i, sites)

export const realAddress = (url: string) => (url.startsWith(sites) ? `https://${url.slice(sites.length)}` : url)

import { serverUrl } from '@/components/serverUrl'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { type OpeningBanner, requestOpeningViewBanner } from '@/core/requests/banners'
import { MMKVKeys } from '@/core/storage/userFlags'
import { keepPicture } from '@/platform/CachedImage'
import { readDate } from '@/platform/dates'
import { fastStore } from '@/platform/fastStore'

/** Stores the server's banner for the next start. If the server can't be reached, the stored one stays. */
export async function refreshOpeningBanner() {
  try {
    const banner = await requestOpeningViewBanner()
    fastStore.set(MMKVKeys.OpeningBannerJson, banner ? JSON.stringify(banner) : '')
    // The picture has to be there at the next start.
    if (banner?.image) await keepPicture(serverUrl(banner.image, getOVLDomainByRedux()))
  } catch {
    // the banner of the last refresh is still good
  }
}

/** The stored banner if it may be shown now. */
export function readOpeningBanner(now: number): OpeningBanner | null {
  const text = fastStore.get(MMKVKeys.OpeningBannerJson)
  if (!text) return null
  try {
    const banner = JSON.parse(text) as OpeningBanner
    const start = readDate(banner.startTime)?.getTime()
    const end = readDate(banner.endTime)?.getTime()
    return start !== undefined && end !== undefined && start <= now && now <= end ? banner : null
  } catch {
    return null // an unreadable banner is none
  }
}

let tappedBanner: OpeningBanner | null = null

/** A banner tapped before the main tabs are open is carried out when they are. */
export function setGlobalOpeningBanner(banner: OpeningBanner) {
  tappedBanner = banner
}

export function takeTappedBanner(): OpeningBanner | null {
  const banner = tappedBanner
  tappedBanner = null
  return banner
}

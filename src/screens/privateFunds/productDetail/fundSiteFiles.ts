import { serverUrl } from '@/components/serverUrl'
import { useRootSelector } from '@/core/store/hooks'
import { settings } from '@/platform/settings'

/** Where the fund site has its files. */
export function fileDomainOf(fundSite: string): string {
  const { test, acceptance } = settings.fundSiteFiles
  const domain = fundSite.startsWith(test) ? acceptance + fundSite.slice(test.length) : fundSite
  return domain.replace('.com//', '.com/')
}

export const useFileDomain = () => fileDomainOf(useRootSelector((state) => state.domains.zirivuDomain))

/** Of a document that a product names by its path. */
export const documentAddress = (uri: string, fileDomain: string) =>
  /https?:/.test(uri) ? uri : serverUrl(uri, `${fileDomain}/hedge`)

/** Of a picture in a rich text, which was written for the fund site's own pages. */
export const pictureAddress = (src: string, fileDomain: string) =>
  /^https?:/.test(src) ? src : serverUrl(src.replace('static', 'hedge'), fileDomain)

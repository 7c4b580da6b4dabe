import { serverUrl } from '@/components/serverUrl'
import { useRootSelector } from '@/core/store/hooks'
import { settings } from '@/platform/settings'

/** The address of the fund site's files. */
export function fileDomainOf(fundSite: string): string {
  const { test, acceptance } = settings.fundSiteFiles
  const domain = fundSite.startsWith(test) ? acceptance + fundSite.slice(test.length) : fundSite
  return domain.replace('.com//', '.com/')
}

export const useFileDomain = () => fileDomainOf(useRootSelector((state) => state.domains.zirivuDomain))

/** The address of a document, which the server sends whole or as a path. */
export const documentAddress = (uri: string, fileDomain: string) =>
  /https?:/.test(uri) ? uri : serverUrl(uri, `${fileDomain}/hedge`)

/** The address of a picture in a rich text, whose paths were written for the fund site's own pages. */
export const pictureAddress = (src: string, fileDomain: string) =>
  /^https?:/.test(src) ? src : serverUrl(src.replace('static', 'hedge'), fileDomain)

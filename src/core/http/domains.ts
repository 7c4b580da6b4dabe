import { settings } from '@/platform/settings'
import { store } from '../store/store'

/** The addresses of the test, pre-release and production environments. */
export const OVLDomains = settings.ovlDomains
export const ZIRivuDomains = settings.zirivuDomains

export function getOVLDomainByRedux(): string {
  return store.getState().domains.ovlDomain || OVLDomains.Product
}

export function getZIRivuDomainByRedux(): string {
  return store.getState().domains.zirivuDomain || ZIRivuDomains.Product
}

/** The fund site of the same environment. */
export function getZIRivuDomianByOVL(ovlDomain: string): string {
  const origin = originOf(ovlDomain)
  if (origin === OVLDomains.Test) return ZIRivuDomains.Test
  if (origin === OVLDomains.Fabuji) return ZIRivuDomains.Fabuji
  return ZIRivuDomains.Product
}

const ownOrigins = [...Object.values(OVLDomains), ...Object.values(ZIRivuDomains)]

/** Compares the whole origin, since the address of a foreign host may begin with the text of one of ours. */
export function isOwnDomainUrl(url?: string | null): boolean {
  return Boolean(url) && ownOrigins.includes(originOf(url ?? ''))
}

export function isOwnDomainUrlForTest(url?: string | null): boolean {
  return Boolean(url) && !isOwnDomainUrl(url)
}

function originOf(url: string): string {
  return /^https?:\/\/[^/?#\\]*/.exec(url)?.[0] ?? ''
}

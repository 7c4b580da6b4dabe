/*
 * Lists the agreements an advisor has signed and signs the open ones. The list is built once per
 * advisor from the `toSign` flags and kept in `signed`; signing later adds to that same array.
 */
import type { Advisor } from './advisors'
import { state } from './state'

export type SignedAgreement = { id: string; name: string; daysAgo: number }

const first = ['电子签名服务协议', '数字证书服务协议']
const later = { intermediary: '理财师居间协议', studio: '财富工作室协议' }
const open = ({ toSign }: Advisor) =>
  (Object.keys(later) as (keyof typeof later)[]).filter((kind) => toSign[kind]).map((kind) => later[kind])

const signed = state(() => new Map<string, SignedAgreement[]>())

/** The newest first. */
export function signedAgreementsOf(advisor: Advisor): SignedAgreement[] {
  const known = signed.value.get(advisor.id)
  if (known) return known
  const missing = open(advisor)
  const agreements = [...Object.values(later), ...first]
    .filter((name) => !missing.includes(name))
    .map((name, index) => ({ id: `${advisor.id}${index + 1}`, name, daysAgo: advisor.joinedDaysAgo }))
  signed.value.set(advisor.id, agreements)
  return agreements
}

/** Signs all agreements that are still open. */
export function signAgreements(advisor: Advisor) {
  // This has to come before the flags are cleared. A list first built afterwards would show the
  // open agreements as signed on joining.
  const agreements = signedAgreementsOf(advisor)
  // Ids continue after the old length: with two agreements kept, the new ones end in 3 and 4.
  agreements.unshift(
    ...open(advisor).map((name, index) => ({ id: `${advisor.id}${agreements.length + index + 1}`, name, daysAgo: 0 })),
  )
  advisor.toSign = { intermediary: false, studio: false, signedOldVersion: false }
}

import type { PersonInfo } from '@/core/requests/personalCard'
import { formatMobilePhone } from '@/platform/formatters'
import type { Figure } from '@/platform/money'

/** The servers write "null" where a card lacks something. */
const known = (text = '') => (text === 'null' ? '' : text)

export function personTexts(personInfo: PersonInfo | null) {
  const parts = [known(personInfo?.POSITION), formatMobilePhone(known(personInfo?.PHONE_NUM))]
  return { name: known(personInfo?.USER_CNAME), work: parts.filter(Boolean).join('·') }
}

/** A count as it was sent. Before anything has been sent there is none. */
export function countText(figures: object | null, count: Figure, missing: string): string {
  if (!figures) return ''
  return String(count ?? '') || missing
}

import type { PersonInfo } from '@/core/requests/personalCard'
import { formatMobilePhone } from '@/platform/formatters'
import type { Figure } from '@/platform/money'

export function personTexts(personInfo: PersonInfo | null) {
  const parts = [personInfo?.POSITION, formatMobilePhone(personInfo?.PHONE_NUM)]
  return { name: personInfo?.USER_CNAME ?? '', work: parts.filter(Boolean).join('·') }
}

/** A count as the server sent it; empty before the first reply. */
export function countText(figures: object | null, count: Figure, missing: string): string {
  if (!figures) return ''
  return String(count ?? '') || missing
}

import type { AccessRecord } from '@/core/requests/customerDetail'

export type AccessDay = { date: string; records: AccessRecord[] }

/** The records under their days, in the order in which each day first comes up. */
export function accessDays(records: readonly AccessRecord[]): AccessDay[] {
  const days = new Map<string, AccessRecord[]>()
  for (const record of records) {
    const day = days.get(record.viewDate)
    if (day) day.push(record)
    else days.set(record.viewDate, [record])
  }
  return [...days].map(([date, ofDay]) => ({ date, records: ofDay }))
}

/** `path` names the page that shows the material; the advisor's card has a screen of its own. */
type MaterialKind = { name: string; path?: string; title?: string }

const kinds: Partial<Record<number, MaterialKind>> = {
  1: { name: '日报', path: 'morningNews', title: 'Tavric日报' },
  2: { name: '周报', path: 'weekNews', title: 'Tavric周报' },
  3: { name: '文章', path: 'previewShareArticle' },
  4: { name: '个人名片' },
  5: { name: '早报', path: 'morningNews/nerita', title: 'Tavric早报' },
  6: { name: '文章', path: 'morningNews/newsdetail' },
}
const PERSONAL_CARD = 4

/** What a friend opened, and the page where it opens again. */
export function materialOf({ newspaperType, newspaperId }: AccessRecord) {
  const { name = '', path, title = '' } = kinds[newspaperType ?? 0] ?? {}
  return {
    kindName: name,
    isPersonalCard: newspaperType === PERSONAL_CARD,
    page: path ? { pathAndParams: `/shop/${path}?app=1&id=${encodeURIComponent(newspaperId)}`, title } : null,
  }
}

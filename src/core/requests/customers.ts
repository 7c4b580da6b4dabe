import { type Figure, readFigure } from '@/platform/money'
import { requestData } from './requestData'

export type FilterMembers = {
  /** Empty for all friends and for those with private funds. */
  GROUP_ID: string
  /** The filter tag. */
  TYPE: string
  ORDER_BY: string
  ORDER_WAY: string
  PAGE_NO: string
  PAGE_SIZE: string
}

/** A friend as the list's server sends it: some eighty fields in capitals, of which each tag fills its own. */
export type CustomerMemberRow = Record<string, Figure>

export type CustomerMembersPage = {
  total: number
  rows: CustomerMemberRow[]
  /** The scale of all matching friends and the number of those who hold products, as the server writes them. */
  stats: { sumAmout: Figure; customerCount: Figure }
  /** The day of the figures. */
  date: string
}

export async function requestFilterMembers(params: FilterMembers): Promise<CustomerMembersPage> {
  type Reply = {
    total?: Figure
    rows?: CustomerMemberRow[] | null
    stats?: { sumAmout?: Figure; customerCount?: Figure } | null
    date?: string | null
  }
  const data = await requestData<Reply>('/wd/achievements/cusManagement', params)
  return {
    total: readFigure(data?.total) ?? 0,
    rows: data?.rows ?? [],
    stats: { sumAmout: data?.stats?.sumAmout, customerCount: data?.stats?.customerCount },
    date: data?.date ?? '',
  }
}

/** What the server's models say about a friend; texts to be shown as they are. */
export type UserPortrait = {
  constellation?: string | null
  lifecycle?: string | null
  age?: string | null
  /** The value segment. */
  rfm?: string | null
  intention?: string | null
  headPic?: string | null
  vqAdviceLifecycle?: string | null
  vqAdviceFavVisitHour?: string | null
}

export function requestUserPortrait(params: { userId: string }): Promise<UserPortrait | null> {
  return requestData('/wd/SensorsExportUserController/getUserPortrait', params)
}

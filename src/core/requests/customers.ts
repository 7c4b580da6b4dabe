import { type Figure, readFigure } from '@/platform/money'
import { type Reply, readTexts, requestData, toPage } from './requestData'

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

/** Replaces the advisor's note on a friend; an empty text removes it. */
export function requestCoutomerReMark(params: { customerId: string; remark: string }) {
  return requestData('/wd/WdCustomer/customerRemarkSave', params)
}

/** A friend found by name or phone number, with what they hold in yuan. */
export type SearchCustomerItem = {
  userId: string
  userName: string
  phoneNum: string
  kqtStock: number | null
  fundStock: number | null
  useableAmount: number | null
}

/** `page` counts from "1". */
export async function requestSearchByCustomer({
  customer,
  ...paging
}: {
  customer: string
  page: string
  rows: string
}) {
  type Row = Partial<
    Record<'USER_ID' | 'REALNAME' | 'PHONENUM' | `${'TAVRICTOU' | 'FUND' | 'USEABLE'}_SUMAMOUNT`, Figure>
  >
  const params = { CUST_NAME: customer, ...paging }
  const data = await requestData<{ TOTAL?: Figure; rows?: Row[] | null }>('/wd/WdCustomer/wdCustomersPage', params)
  return toPage(
    { total: readFigure(data?.TOTAL), rows: data?.rows },
    (row): SearchCustomerItem => ({
      userId: String(row.USER_ID ?? ''),
      userName: String(row.REALNAME ?? ''),
      phoneNum: String(row.PHONENUM ?? ''),
      kqtStock: readFigure(row.TAVRICTOU_SUMAMOUNT),
      fundStock: readFigure(row.FUND_SUMAMOUNT),
      useableAmount: readFigure(row.USEABLE_SUMAMOUNT),
    }),
  )
}

const portraitTexts = [
  'constellation',
  'lifecycle',
  'age',
  'rfm',
  'intention',
  'headPic',
  'vqAdviceLifecycle',
  'vqAdviceFavVisitHour',
] as const

/** What the server's models say about a friend, to be shown as it is; `rfm` is the value segment. */
export type UserPortrait = Record<(typeof portraitTexts)[number], string>

export async function requestUserPortrait(params: { userId: string }): Promise<UserPortrait | null> {
  const path = '/wd/SensorsExportUserController/getUserPortrait'
  const reply = await requestData<Reply<keyof UserPortrait>>(path, params)
  return reply && readTexts(reply, portraitTexts)
}

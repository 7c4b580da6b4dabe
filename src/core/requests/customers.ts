import { asSent, count, type Fields, figure, list, optional, paged, record, requestData, text } from './requestData'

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
export type CustomerMemberRow = Fields

const readMembers = record({
  total: count,
  rows: list((row: CustomerMemberRow) => row),
  stats: record({
    /** The scale of all matching friends. */
    sumAmout: asSent,
    /** The number of those who hold products. */
    customerCount: asSent,
  }),
  /** The day of the figures. */
  date: text,
})
export type CustomerMembersPage = ReturnType<typeof readMembers>

export const requestFilterMembers = async (params: FilterMembers) =>
  readMembers(await requestData('/wd/achievements/cusManagement', params))

/** Replaces the advisor's note on a friend; an empty text removes it. */
export function requestCoutomerReMark(params: { customerId: string; remark: string }) {
  return requestData('/wd/WdCustomer/customerRemarkSave', params)
}

/** A friend found by name or phone number, with their holdings in yuan. */
const toFound = (row: Fields) => ({
  userId: text(row.USER_ID),
  userName: text(row.REALNAME),
  phoneNum: text(row.PHONENUM),
  kqtStock: figure(row.TAVRICTOU_SUMAMOUNT),
  fundStock: figure(row.FUND_SUMAMOUNT),
  useableAmount: figure(row.USEABLE_SUMAMOUNT),
})
export type SearchCustomerItem = ReturnType<typeof toFound>

/** `page` counts from "1". */
export async function requestSearchByCustomer({
  customer,
  ...paging
}: {
  customer: string
  page: string
  rows: string
}) {
  const params = { CUST_NAME: customer, ...paging }
  const data = await requestData<{ TOTAL?: unknown; rows?: unknown }>('/wd/WdCustomer/wdCustomersPage', params)
  return paged(toFound)({ total: data?.TOTAL, rows: data?.rows })
}

/** The opinion of the server's models on a friend, to be shown as it is. */
const readPortrait = record({
  constellation: text,
  lifecycle: text,
  age: text,
  /** The segment of customers by value. */
  rfm: text,
  intention: text,
  headPic: text,
  vqAdviceLifecycle: text,
  vqAdviceFavVisitHour: text,
})
export type UserPortrait = ReturnType<typeof readPortrait>

export const requestUserPortrait = async (params: { userId: string }) =>
  optional(readPortrait)(await requestData('/wd/SensorsExportUserController/getUserPortrait', params))

import type { Figure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import type { MonthPay } from './plannerEarnings'
import {
  count,
  type Fields,
  figure,
  flag,
  list,
  type Page,
  paged,
  type Reply,
  record,
  requestData,
  requestRecord,
  text,
} from './requestData'

/** An advisor's service fees, in yuan. */

const toMonth = (month: Fields) => ({
  monthIncome: count(month.monthCommission),
  kqtIncome: count(month.kqtCommission),
  fundIncome: count(month.fundCommission),
  smCommission: count(month.smCommission),
  jjsCommission: count(month.jjsCommission),
  /** 0 while the month is still reckoned. */
  serviceState: count(month.serviceState),
  realCommission: count(month.realCommission),
  receiveCommission: count(month.receiveCommission),
  /** "2030-05" */
  comminssionDate: text(month.commissionMonth),
  /** The server tells this month's fees in groups of its own. */
  isLc: flag(month.IS_LC),
})
export type CommissionMonthItem = ReturnType<typeof toMonth>

export type IncomePage<Row> = Page<Row> & {
  /** Paid this year so far. */
  yearIncome: number | null
}
type PageQuery = { page: string; rows: string }

export async function requestIncomeList({ page, rows }: PageQuery): Promise<IncomePage<CommissionMonthItem>> {
  type Sent = PagedRows & Reply<'curYearCommission'>
  const data = await requestData<Sent>('/wd/achievements/commissionList', { pageNo: page, pageSize: rows })
  return { ...paged(toMonth)(data), yearIncome: figure(data?.curYearCommission) }
}

/** The fields and their names depend on the month. */
export type CommissionDetail = Fields
export const requestIncomeDetail = (params: { commissionDate: string }) =>
  requestData<CommissionDetail>('/wd/achievements/commissionDetail', params)

type LabelledAmount = { label: string; amount: Figure }
const readGroup = record({ title: text, items: (items: LabelledAmount[] | null) => items ?? [] })
export type LcIncomeGroup = ReturnType<typeof readGroup>
const readGroups = record({ values: list(readGroup) })

/** For the months that the server tells in groups of its own. */
export const requestLCIncomeDetail = async (params: { commissionDate: string }) =>
  readGroups(await requestRecord('/wd/achievements/commissionDetail/lc', params))

// Advisors who are paid by their level

/** Last month's fees and this year's, before tax. */
export type FapServiceFeeOverview = Reply<'monthServiceFee' | 'yearServiceFee'>
export const requestFapServiceCharge = () =>
  requestData<FapServiceFeeOverview>('/wd/achievements/fapServiceFeeOverview')

/** `dataDate` is "2030-05". */
export type FapServiceChargeMonth = MonthPay & Reply<'dataDate' | 'total' | 'otherTotal'>

const readFapPage = record({ total: count, rows: list((month: FapServiceChargeMonth) => month), yearIncome: figure })

export const requestFapServiceChargeList = async (params: PageQuery) =>
  readFapPage(await requestData('/wd/achievements/fapServiceFeeList', params))

export const requestFapServiceChargeDetail = (params: { dataDate: string }) =>
  requestData<FapServiceChargeMonth>('/wd/achievements/fapServiceChargeDetail', params)

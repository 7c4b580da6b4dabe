import { type Figure, readFigure } from '@/platform/money'
import type { MonthPay } from './plannerEarnings'
import { type Page, type Reply, requestData, requestRecord, toPage } from './requestData'

/** An advisor's service fees, in yuan. */

const amounts = {
  monthIncome: 'monthCommission',
  kqtIncome: 'kqtCommission',
  fundIncome: 'fundCommission',
  smCommission: 'smCommission',
  jjsCommission: 'jjsCommission',
  /** 0 while the month is still reckoned. */
  serviceState: 'serviceState',
  realCommission: 'realCommission',
  receiveCommission: 'receiveCommission',
} as const

export type CommissionMonthItem = Record<keyof typeof amounts, number> & {
  /** "2030-05" */
  comminssionDate: string
  /** The server tells this month's fees in groups of its own. */
  isLc: boolean
}
type MonthReply = Reply<'commissionMonth' | 'IS_LC' | (typeof amounts)[keyof typeof amounts]>

function toMonth(month: MonthReply): CommissionMonthItem {
  const read = Object.entries(amounts).map(([name, field]) => [name, readFigure(month[field]) ?? 0])
  return {
    ...(Object.fromEntries(read) as Record<keyof typeof amounts, number>),
    comminssionDate: String(month.commissionMonth ?? ''),
    isLc: String(month.IS_LC) === '1',
  }
}

/** `yearIncome` is what this year has paid so far. */
export type IncomePage<Row> = Page<Row> & { yearIncome: number | null }
type PageQuery = { page: string; rows: string }

export async function requestIncomeList({ page, rows }: PageQuery): Promise<IncomePage<CommissionMonthItem>> {
  type Sent = Reply<'total' | 'curYearCommission'> & { rows?: MonthReply[] | null }
  const data = await requestData<Sent>('/wd/achievements/commissionList', { pageNo: page, pageSize: rows })
  return { ...toPage(data, toMonth), yearIncome: readFigure(data?.curYearCommission) }
}

/** Which fields there are, and what they are called, depends on the month. */
export type CommissionDetail = { [field: string]: Figure }

export const requestIncomeDetail = (params: { commissionDate: string }) =>
  requestData<CommissionDetail>('/wd/achievements/commissionDetail', params)

export type LcIncomeGroup = { title: string; items: { label: string; amount: Figure }[] }

/** For the months that the server tells in groups of its own. */
export async function requestLCIncomeDetail(params: { commissionDate: string }): Promise<{ values: LcIncomeGroup[] }> {
  type SentGroup = Pick<LcIncomeGroup, 'title'> & { items?: LcIncomeGroup['items'] | null }
  type Sent = { values?: SentGroup[] | null }
  const { values } = await requestRecord<Sent>('/wd/achievements/commissionDetail/lc', params)
  return { values: (values ?? []).map(({ title, items }) => ({ title, items: items ?? [] })) }
}

// Advisors who are paid by their level

/** Last month's fees and this year's, before tax. */
export type FapServiceFeeOverview = Reply<'monthServiceFee' | 'yearServiceFee'>
export const requestFapServiceCharge = () =>
  requestData<FapServiceFeeOverview>('/wd/achievements/fapServiceFeeOverview')

/** `dataDate` is "2030-05". */
export type FapServiceChargeMonth = MonthPay & Reply<'dataDate' | 'total' | 'otherTotal'>

export async function requestFapServiceChargeList(params: PageQuery): Promise<IncomePage<FapServiceChargeMonth>> {
  type Sent = Reply<'total' | 'yearIncome'> & { rows?: FapServiceChargeMonth[] | null }
  const data = await requestData<Sent>('/wd/achievements/fapServiceFeeList', params)
  return { ...toPage(data, (month) => month), yearIncome: readFigure(data?.yearIncome) }
}

export const requestFapServiceChargeDetail = (params: { dataDate: string }) =>
  requestData<FapServiceChargeMonth>('/wd/achievements/fapServiceChargeDetail', params)

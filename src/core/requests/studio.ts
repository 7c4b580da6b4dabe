import { type Reply, requestData } from './requestData'

// Figures stay as they are sent: the number 0 stands for an unknown one, the text "0" for nothing.

/** The advisor's studio, a team under one leader. Amounts are in yuan, rates fractions. */
export type WorkRoomData = Reply<
  | 'allAmountYear'
  | 'monthAverageFee'
  | 'activeRateYear'
  | 'allAmountMonth'
  | 'managerNumMonth'
  | 'activeRateMonth'
  | 'teamLeaderUserId'
  | 'fzrName'
  | 'shopmngTeamName'
>

/** Null for an advisor without a studio. */
export const requestWorkRooMInfo = () => requestData<WorkRoomData>('/wd/wdStudio/queryStudioInfo')

/** The studio's fees of a month, in yuan before tax. */
export type StudioMonthFee = Reply<'commissionYear' | 'commissionMonth' | 'monthIncome' | 'feId'>
export type StudioIncome = Reply<'yearFee' | 'lastMonthFee' | 'total'> & { monthFeeList?: StudioMonthFee[] | null }

export const requestStudioIncome = (params: { pageNum: string; pageSize: string }) =>
  requestData<StudioIncome>('/wd/wdStudio/queryStudioIncome', params)

export type StudioMonthFeeDetail = Reply<
  | 'gmServiceFee'
  | 'smPurchaseFee'
  | 'smManagerFee'
  | 'smManagerFeeAward'
  | 'smPerformanceAward'
  | 'gsmProgram'
  | 'shareFee'
  | 'otherFee'
>

export const requestIncomeMonthDetails = (params: { feId: string }) =>
  requestData<StudioMonthFeeDetail>('/wd/wdStudio/queryStudioIncomeMonthDetails', params)

/** A member's trades and new investments of a month, in yuan, and the day of joining. */
export type StudioDetailRow = Reply<'shopmngName' | 'allAmountMonth' | 'allInvestAmountMonth' | 'shopmngDate'>

type StudioMonth = { pageNum: string; pageSize: string; yearMonthStr: string; teamLeaderUserId?: string }

export async function requestStudioDetailsPage(params: StudioMonth): Promise<{ studioDetailsInfo: StudioDetailRow[] }> {
  type Sent = { studioDetailsInfo?: StudioDetailRow[] | null }
  const data = await requestData<Sent>('/wd/wdStudio/queryStudioDetailsPage', params)
  return { studioDetailsInfo: data?.studioDetailsInfo ?? [] }
}

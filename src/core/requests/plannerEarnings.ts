import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Reply, requestData } from './requestData'

/** The earnings of independent planners, in yuan before tax. */

const ask = <Data>(operation: string, params?: { id: string }) =>
  requestData<Data>(`/wd/independentLcsAssess/${operation}`, params)

export type LcsAssessPerformance = Reply<
  | 'lastMonthEarnings'
  | 'quarterByLastMonth'
  | 'quarterByLastMonthEarnings'
  | 'yearByLastMonthEarnings'
  | 'currentQuarterEarnings'
>
export const requestLcsAssessPerformance = () => ask<LcsAssessPerformance>('performance')

export type LcsMonthFee = Reply<'id' | 'dataDateStr' | 'totalFee'>
export type LcsAssessEarning = Reply<'yearEarning'> & { monthFeeList?: LcsMonthFee[] | null }
export const requestLcsAssessEarning = () => ask<LcsAssessEarning>('earning')

/** The parts of a month's pay. Only the field for the rest has another name for other advisors. */
export type MonthPay = Reply<
  | 'salary'
  | 'performance'
  | 'gmServiceFee'
  | 'accountAward'
  | 'smPurchaseFee'
  | 'smManageFee'
  | 'smPerformanceShare'
  | 'gsmProgramAward'
>
export type LcsAssessEarningDetail = Reply<'earningDetailSum'> & { earningDetail?: (MonthPay & Reply<'other'>) | null }
export const requestLcsAssessEarningDetail = ({ id }: { id: string }) =>
  ask<LcsAssessEarningDetail>('earningDetail', { id })

type User = { userId: string }

export const useQueryLcsAssessPerformance = ({ userId }: User) =>
  useQuery({ queryKey: [QueryKeys.AssessPerformance, userId], queryFn: requestLcsAssessPerformance })

export const useQueryLcsAssessEarning = ({ userId }: User) =>
  useQuery({ queryKey: [QueryKeys.AssessEarning, userId], queryFn: requestLcsAssessEarning })

export const useQueryLcsAssessEarningDetail = (month: User & { id: string }) =>
  useQuery({
    queryKey: [QueryKeys.AssessEarningDetail, month],
    queryFn: () => requestLcsAssessEarningDetail({ id: month.id }),
  })

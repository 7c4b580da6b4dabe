/*
 * Fetches the performance figures of an advisor who supervises others, either in detail with lists
 * of advisors and teams or as statistics alone. Replies are handed on without a reader, so a
 * figure may be a number or a text, and members may be missing or null; whoever shows them has to
 * allow for that.
 */
import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Reply, requestData } from './requestData'

/** Amounts are in ten thousand yuan. */
export type SupervisionInfo = Reply<
  | 'consultantUserName'
  | 'shopmngUnitname'
  | 'shopmngAreaname'
  | 'shopmngTeamname'
  | 'allInvestAmountMonthTotal'
  | 'allInvestAmountYearTotal'
  | 'teamTotal'
  | 'managerTotal'
>
/** An advisor or a team; each fills the fields that it has. */
export type SupervisionRow = Reply<
  'shopmngName' | 'shopmngAreaname' | 'shopmngTeamname' | 'allInvestAmountMonth' | 'managerNum'
>
export type TouGuPerformanceDetail = {
  currentTouGuPerformanceInfo?: SupervisionInfo | null
  lcsPerformanceTop10List?: SupervisionRow[] | null
  lcsTeamPerformanceDetailList?: SupervisionRow[] | null
}

/** Null for an advisor who supervises nobody. */
export const requestPerformanceDetail = () =>
  requestData<TouGuPerformanceDetail>('/wd/touGuPerformance/queryTouGuPerformanceDetail')
export const requestPerformanceStatistics = () =>
  requestData<SupervisionInfo>('/wd/touGuPerformance/queryTouGuPerformanceStatistics')

/**
 * The user ID only separates cache entries and isn't sent to the server. With no `enabled`, the
 * request starts on mount, even for an empty ID.
 */
export const useQueryPerformanceDetail = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.PerformanceDetail, userId], queryFn: requestPerformanceDetail })
export const useQueryPerformanceStatistics = (userId: string) =>
  useQuery({ queryKey: [QueryKeys.PerformanceStatistics, userId], queryFn: requestPerformanceStatistics })

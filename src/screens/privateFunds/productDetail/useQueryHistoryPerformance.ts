import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '@/core/query/queryKeys'
import { requestPrivateProductPerformance, toNavPoints } from '@/core/requests/privatePerformance'
import { latestNetValues } from './privateProductRules'

/**
 * The server's codes for all net values of a fund: with dividends for the first tab of a chart, without for the second.
 */
export const wholeHistory = (tabIndex: number) => ({ dateFalg: '5', navType: tabIndex === 0 ? '2' : '1' })

type PerformanceParams = Parameters<typeof requestPrivateProductPerformance>[0]

/** A fund's latest net values, the newest first. */
export function useQueryHistoryPerformance(params: PerformanceParams, staleTime = 0) {
  return useQuery({
    queryKey: [QueryKeys.PriFundHistoryNetValue, params],
    queryFn: () => requestPrivateProductPerformance(params),
    select: ({ rows }) => latestNetValues(toNavPoints(rows)),
    staleTime,
  })
}

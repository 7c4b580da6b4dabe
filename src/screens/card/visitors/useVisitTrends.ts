import { useState } from 'react'
import { type PeriodResult, usePeriodResults } from '@/components/charts/usePeriodResults'
import { requestVisitorChartData, type TrendDays, type VisitTrends } from '@/core/requests/visitors'

export type ShownTrends = {
  days: TrendDays
  result: PeriodResult<VisitTrends>
  /** Loads the period if it isn't there yet. */
  onDaysChange: (days: TrendDays) => void
}

/** The visits of the chosen period. Those of the last week are loaded by the screen. */
export function useVisitTrends(week: VisitTrends | undefined): ShownTrends {
  const [days, setDays] = useState<TrendDays>('7')
  const { resultOf, ask } = usePeriodResults<VisitTrends>((period) =>
    requestVisitorChartData({ DAYS: period as TrendDays }),
  )
  return {
    days,
    result: days === '7' ? { state: 'content', data: week } : resultOf(days),
    onDaysChange(chosen) {
      setDays(chosen)
      if (chosen !== '7') ask(chosen)
    },
  }
}

import { useState } from 'react'
import { usePeriodResults } from '@/components/charts/usePeriodResults'
import { requestFundTrajectoryList } from '@/core/requests/funds'
import { FIRST_PERIOD, FundChartPeriods } from './chartPeriods'

/**
 * The performance chart on a fund's page and the one that fills the screen. They share the loaded periods, and a period
 * chosen on the full screen is also selected on the page, if the page has it.
 */
export function usePerformanceCharts(fundCode: string) {
  const [period, setPeriod] = useState(FIRST_PERIOD)
  const [fullPeriod, setFullPeriod] = useState(FIRST_PERIOD)
  const [isFull, setIsFull] = useState(false)
  const { resultOf, ask } = usePeriodResults(async (dateDuring) => {
    const data = await requestFundTrajectoryList({ fundCode, dateDuring })
    return data.groupList.length > 0 ? data : null
  })

  const choose = (code: string) => {
    setPeriod(code)
    ask(code)
  }
  return {
    begin: () => choose(FIRST_PERIOD),
    inline: {
      period,
      result: resultOf(period),
      onPeriodPress: choose,
      onChartFullPress() {
        setFullPeriod(period)
        setIsFull(true)
        ask(period)
      },
    },
    full: {
      isShown: isFull,
      onDismiss: () => setIsFull(false),
      period: fullPeriod,
      result: resultOf(fullPeriod),
      onPeriodPress(code: string) {
        setFullPeriod(code)
        if (FundChartPeriods.inline.some((each) => each.code === code)) choose(code)
        else ask(code)
      },
    },
  }
}

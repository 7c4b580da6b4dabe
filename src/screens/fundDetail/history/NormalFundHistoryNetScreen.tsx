/*
 * Lists a fund's daily net value, accumulated value and change, with FundHistoryList doing the
 * paging and drawing.
 */
import type { ScreenProps } from '@/core/navigation'
import { requestOpenFundHistoryNetValueList } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { Rise } from '../performance/FundTable'
import { FundHistoryList } from './FundHistoryList'
import { type FundHistoryParams, NORMAL_FUND_HISTORY_NET } from './fundHistoryRoutes'

/**
 * increaseRate is a fraction and Rise takes percent, so 0.0125 becomes 1.25. The && passes null on
 * as null; multiplied, it would turn into 0 and look like a day without change.
 */
export function NormalFundHistoryNetScreen({ route }: ScreenProps<FundHistoryParams>) {
  return (
    <FundHistoryList
      fund={route.params}
      subTitle="历史净值"
      columns={['日期', '单位净值', '累计净值', '日涨跌幅']}
      request={requestOpenFundHistoryNetValueList}
      cellsOf={({ subDate, netValue, accumulativeValue, increaseRate }) => [
        subDate,
        toFixedDecimals(netValue, 4),
        toFixedDecimals(accumulativeValue, 4),
        <Rise key="rise" value={increaseRate && increaseRate * 100} />,
      ]}
    />
  )
}

export const STACK_CONFIG = { name: NORMAL_FUND_HISTORY_NET, component: NormalFundHistoryNetScreen }

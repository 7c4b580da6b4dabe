/*
 * Lists a money fund's daily income and seven-day yield. It supplies the request, the titles and
 * the cells, while FundHistoryList does the paging and drawing.
 */
import { Text } from '@/components/basics'
import type { ScreenProps } from '@/core/navigation'
import { requestMoneyFundHistoryNetValueList } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'
import { FundHistoryList } from './FundHistoryList'
import { CURRENCY_FUND_HISTORY_NET, type FundHistoryParams } from './fundHistoryRoutes'

/**
 * accumulativeValue holds the yield as a fraction here: 0.0213 becomes about 2.13 before it is
 * formatted. Null and 0 skip the multiplication and are passed on as they are.
 */
export function CurrencyFundHistoryNetScreen({ route }: ScreenProps<FundHistoryParams>) {
  return (
    <FundHistoryList
      fund={route.params}
      subTitle="历史收益"
      columns={['日期', '每万份收益', '七日年化收益']}
      request={requestMoneyFundHistoryNetValueList}
      cellsOf={({ subDate, netValue, accumulativeValue }) => [
        subDate,
        toFixedDecimals(netValue, 4),
        <Text key="yield" style={{ color: getColorByValue(accumulativeValue?.toFixed(4)) }}>
          {getPercentWithSymbol(accumulativeValue && accumulativeValue * 100, 4)}
        </Text>,
      ]}
    />
  )
}

export const STACK_CONFIG = { name: CURRENCY_FUND_HISTORY_NET, component: CurrencyFundHistoryNetScreen }

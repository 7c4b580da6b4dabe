/*
 * Shows a fund's newest net values in a table, with a link to the whole history beneath it. Both
 * are drawn by renderContent, so the link appears together with the rows. The loading, empty and
 * error views take the fixed height given by faces.
 */
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { Navigation } from '@/core/navigation'
import { useQueryNewestNetValues } from '@/core/requests/funds'
import { toFixedDecimals } from '@/platform/formatters'
import { type FundHistoryParams, pushToNormalFundHistoryNetScreen } from '../history/fundHistoryRoutes'
import { FundTable, faces, Rise } from './FundTable'
import { PageLink } from './PageLink'

/** The fund's last five days. */
export function HistoryNetView({ navigation, ...fund }: FundHistoryParams & { navigation: Navigation }) {
  // With navigation taken out of the props, `fund` holds the code and the name, and is passed on
  // unchanged as the parameters of the history screen. increaseRate is a fraction, so 0.0125
  // reaches Rise as 1.25, and null stays null.
  return (
    <QueryResultView
      {...faces}
      result={useQueryNewestNetValues(fund.fundCode)}
      isEmpty={(days) => days.length === 0}
      renderContent={(days) => (
        <>
          <FundTable
            columns={[
              { title: '日期', width: 92 },
              { title: '单位净值' },
              { title: '累计净值' },
              { title: '日涨跌幅', width: 80 },
            ]}
            rows={days.map(({ subDate, netValue, accumulativeValue, increaseRate }) => [
              subDate,
              toFixedDecimals(netValue, 4),
              toFixedDecimals(accumulativeValue, 4),
              <Rise key="rise" value={increaseRate && increaseRate * 100} />,
            ])}
          />
          <PageLink text="查看更多历史净值" onPress={() => pushToNormalFundHistoryNetScreen(navigation, fund)} />
        </>
      )}
    />
  )
}

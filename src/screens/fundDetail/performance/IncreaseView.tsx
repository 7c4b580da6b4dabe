/*
 * Shows a fund's yearly returns in a table beside those of its benchmark.
 */
import { QueryResultView } from '@/components/lists/QueryResultView'
import { useQueryFundAnnualIncrease } from '@/core/requests/funds'
import { benchmarkName } from '../charts/NormalPerformanceView'
import { FundTable, faces, Rise } from './FundTable'

/** The fund's return in each calendar year. */
export function IncreaseView({ fundCode, fundType }: { fundCode: string; fundType: string }) {
  // Both returns are fractions and Rise takes percent, so 0.153 is passed as about 15.3. Null
  // isn't multiplied, which keeps a year without a figure distinct from a year with a return of 0.
  return (
    <QueryResultView
      {...faces}
      result={useQueryFundAnnualIncrease(fundCode)}
      isEmpty={(years) => years.length === 0}
      renderContent={(years) => (
        <FundTable
          columns={[{ title: '时间区间' }, { title: '本基金' }, { title: benchmarkName(fundType) }]}
          rows={years.map(({ fundTimeInterval, fundIncrease, hs300FundIncrease }) => [
            fundTimeInterval,
            <Rise key="fund" value={fundIncrease && fundIncrease * 100} />,
            <Rise key="benchmark" value={hs300FundIncrease && hs300FundIncrease * 100} />,
          ])}
        />
      )}
    />
  )
}

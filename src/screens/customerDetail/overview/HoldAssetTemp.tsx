import { formatMoney } from '@/platform/formatters'
import { AssetPanel } from './AssetPanel'
import { HoldAssetPieChart } from './HoldAssetPieChart'
import type { HoldAssetSlice } from './overviewRules'

/** What the friend holds, by kind. */
export function HoldAssetTemp({ totalAsset, chartData }: { totalAsset: number; chartData: HoldAssetSlice[] }) {
  return (
    <AssetPanel
      chart={<HoldAssetPieChart data={chartData} text1="持有总资产" text2={formatMoney(totalAsset)} />}
      entries={chartData}
    />
  )
}

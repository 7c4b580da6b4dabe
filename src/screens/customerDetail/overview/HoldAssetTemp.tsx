import { formatMoney } from '@/platform/formatters'
import { AssetPanel } from './AssetPanel'
import { HoldAssetPieChart } from './HoldAssetPieChart'
import type { HoldAssetSlice } from './overviewRules'

/** The friend's holdings by kind. */
export function HoldAssetTemp({ totalAsset, chartData }: { totalAsset: number; chartData: HoldAssetSlice[] }) {
  return (
    <AssetPanel
      chart={<HoldAssetPieChart data={chartData} text1="持有总资产" text2={formatMoney(totalAsset)} />}
      entries={chartData}
    />
  )
}

import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { StockInfo } from '@/core/requests/performance'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { FigureGrid } from './FigureGrid'
import { SceneTitle } from './SceneTitle'

/** Friends' holdings and new investments in private funds. */
export function PrivateScene({ stockInfo }: { stockInfo: StockInfo | null }) {
  if (!stockInfo) return null
  const { totalStockAmount, totalHistoryAccumulativeClient, totalStockClient } = stockInfo.smPerformance
  return (
    <>
      <Text style={styles.label}>私募总存量</Text>
      <Text style={styles.total}>{formatMoney(totalStockAmount)}</Text>
      <FigureColumns
        hasLabelsFirst
        isBold={false}
        valueSize={16}
        style={styles.clients}
        figures={[
          { label: '历史累计客户数', value: asSent(totalHistoryAccumulativeClient) },
          { label: '存量客户', value: asSent(totalStockClient) },
        ]}
      />
      <Divider />
      <SceneTitle text="私募投资额" />
      <FigureGrid
        figures={[
          { title: '月度投资额', value: formatMoney(stockInfo.investAmountM) },
          { title: '季度投资额', value: formatMoney(stockInfo.investAmountS) },
          { title: '半年度投资额', value: formatMoney(stockInfo.investAmountHY) },
          { title: '年度投资额', value: formatMoney(stockInfo.investAmountY) },
        ]}
      />
      <SceneTitle text="私募45天续投" />
      <FigureGrid
        figures={[
          { title: '45天人员续投率', value: asSent(stockInfo.clearInvestUserRate) },
          { title: '45天金额续投率', value: asSent(stockInfo.clearInvestAmountRate) },
          { title: '45天续投人数', value: asSent(stockInfo.clearInvestUserNum) },
          { title: '45天续投规模', value: formatMoney(stockInfo.clearInvestAmount) },
          { title: '45天到期/赎回人数', value: asSent(stockInfo.clearUserNum) },
          { title: '45天到期/赎回规模', value: formatMoney(stockInfo.cleartAmount) },
        ]}
      />
    </>
  )
}

const asSent = (value: Figure) => String(value ?? '--')

const styles = StyleSheet.create({
  label: { paddingTop: 12, paddingHorizontal: dimensions.h, fontSize: 13, color: colors.contentLight },
  total: {
    marginTop: 4,
    paddingHorizontal: dimensions.h,
    fontSize: 26,
    fontWeight: fontWeights.DINAlternate,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  clients: { paddingTop: 6, paddingBottom: 11, paddingHorizontal: dimensions.h },
})

/*
 * Turns periods into two layers of bars, a legend and a card of amounts. The texts of each period
 * are formatted during rendering and handed to BarChart as its rows. BarChart writes the selected
 * row to selectData, and the SelectedText elements read their text from there by name. So a moving
 * finger changes the texts without rendering this component again.
 */
import { StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import Svg, { Line } from 'react-native-svg'
import { Text } from '@/components/basics'
import { Empty } from '@/components/lists/Empty'
import { formatMoney, formatMoneyWithPlus } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { BarChart, targetStroke } from './BarChart'
import { barWidth, generateBottomDates, generateLineObjs, topOfScale } from './BarChartGeometry'
import { SelectedText } from './SelectedText'

/** Amounts in yuan; null if the servers don't know them. */
export type StockPeriod = {
  /** "2030-05", "2030第2季度", "2030" */
  name: string
  /** The holdings at the end of the period: public funds without money-market funds, and private funds. */
  publicStock: number | null
  privateStock: number | null
  /** The new investments during the period: in portfolios of public funds, in public funds and in private funds. */
  portfolioAmount: number | null
  publicAmount: number | null
  privateAmount: number | null
}

/**
 * The keys are the names by which SelectedText finds its text. Null amounts go to the formatters
 * as they are, while the bars count them as 0.
 */
const textsOf = (period: StockPeriod) => ({
  title: `${period.name} 新增规模`,
  publicStock: `公募：${formatMoney(period.publicStock)}`,
  privateStock: `私募：${formatMoney(period.privateStock)}`,
  portfolioAmount: formatMoneyWithPlus(period.portfolioAmount),
  publicAmount: formatMoneyWithPlus(period.publicAmount),
  privateAmount: formatMoneyWithPlus(period.privateAmount),
})

/**
 * `as const` keeps the names as literal types, without which they wouldn't be accepted as keys of
 * the texts.
 */
const amounts = [
  ['portfolioAmount', '非货公募组合投资规模'],
  ['publicAmount', '非货公募投资规模'],
  ['privateAmount', '证券类私募投资规模'],
] as const

type StockDataTempProps = {
  /** Sorted from old to new. */
  periods: StockPeriod[]
  /** The holdings that an advisor needs to keep a star, drawn as a line with a legend; 0 draws none. */
  target?: number
}

/** The holdings of each period, and the new investments of the period under the finger. */
export function StockDataTemp({ periods, target }: StockDataTempProps) {
  // Null until the chart has picked a row; the texts are empty for that time. The hook has to stay
  // above the early return, so that it runs in each render.
  const selectData = useSharedValue<ReturnType<typeof textsOf> | null>(null)
  if (periods.length === 0) return <Empty style={styles.empty} />

  const publicStocks = periods.map(({ publicStock }) => publicStock ?? 0)
  // The bars of the totals are drawn first and the public ones over them, so the part that sticks
  // out at the top is the private holding. With 3000 public and 2000 private, the bar reaches 5000
  // and its lower 3000 are covered. The crosshair meets the total, since that is the first layer.
  const stocks = periods.map(({ privateStock }, index) => publicStocks[index]! + (privateStock ?? 0))
  // Both layers share this scale, which comes from the totals because they are the higher bars.
  // Totals of 1800 and 2300 give a top of 3000; totals up to 1000 give 1000.
  const top = topOfScale(stocks, 1000)
  // At most 12, and less when there are many periods. The same width goes into the layout of both
  // layers and into the chart, so that the bars end at its edges.
  const width = barWidth(periods.length, 12)
  return (
    <View>
      <View style={styles.legend}>
        <View style={[styles.swatch, { backgroundColor: PUBLIC_COLOR }]} />
        <SelectedText selectData={selectData} name="publicStock" style={styles.stock} />
        {target !== undefined && (
          <>
            <Svg width={25} height={2} style={styles.targetSwatch}>
              <Line {...targetStroke} x1={0} x2={25} y1={1} y2={1} />
            </Svg>
            <Text style={styles.target}>保星存量线</Text>
          </>
        )}
      </View>
      <View style={styles.legend}>
        <View style={[styles.swatch, { backgroundColor: PRIVATE_COLOR }]} />
        <SelectedText selectData={selectData} name="privateStock" style={styles.stock} />
      </View>
      <BarChart
        rows={periods.map(textsOf)}
        layers={[
          {
            bars: generateLineObjs(stocks, top, width),
            paint: ['#FFEFDE', '#FFEFDE'],
            selectedPaint: [PRIVATE_COLOR, PRIVATE_COLOR],
          },
          {
            bars: generateLineObjs(publicStocks, top, width),
            paint: ['#FFCEBF', '#FFCEBF'],
            selectedPaint: [PUBLIC_COLOR, PUBLIC_COLOR],
          },
        ]}
        barWidth={width}
        top={top}
        labels={generateBottomDates(periods.map(({ name }) => name))}
        hasGrid={target === undefined}
        target={target}
        selectData={selectData}
      />
      <View style={styles.card}>
        <SelectedText selectData={selectData} name="title" style={styles.title} />
        {amounts.map(([name, label]) => (
          <View key={name} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <SelectedText selectData={selectData} name={name} style={styles.amount} />
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * Used for the swatches of the legend and for the selected bar, so the two match. The other bars
 * have paler paints.
 */
const PUBLIC_COLOR = '#FF6737'
const PRIVATE_COLOR = '#FFCD9A'

/**
 * Digits of equal width keep the figures from jittering while they change under the finger.
 */
const styles = StyleSheet.create({
  empty: { height: 260 },
  legend: { flexDirection: 'row', alignItems: 'center', height: 22, paddingHorizontal: 16 },
  swatch: { width: 14, height: 3, borderRadius: 1.5, marginRight: 8 },
  stock: { flex: 1, minWidth: 0, fontSize: 12, color: colors.title, fontVariant: ['tabular-nums'] },
  targetSwatch: { marginRight: 8 },
  target: { fontSize: 12, color: colors.title },
  card: { marginTop: 8, marginHorizontal: 12, padding: 12, gap: 10, borderRadius: 8, backgroundColor: '#FFFBF2' },
  title: { fontSize: 13, fontWeight: fontWeights.Semibold },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, color: colors.contentLight },
  amount: { flex: 1, minWidth: 0, color: colors.title, textAlign: 'right', fontVariant: ['tabular-nums'] },
})

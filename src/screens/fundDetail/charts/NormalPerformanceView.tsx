/*
 * Draws the legend above the performance chart: a colour swatch, a name and a percentage for the
 * fund, and the same for its benchmark on days that have one. The day itself is printed just while
 * a finger selects it, and the full-screen layout puts it beside the figures instead of above
 * them. Tables in the performance section take the benchmark's name from here, so both places
 * agree.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'
import { chartColors, colors } from '@/res'

export const FUND_COLOR = chartColors[0]
export const BENCHMARK_COLOR = chartColors[1]

/**
 * The type is compared as a number, so "3" and "03" both give 中证全债, while a type such as "2" gives
 * 沪深300.
 */
export const benchmarkName = (fundType: string) => (Number(fundType) === 3 ? '中证全债' : '沪深300')

type NormalPerformanceViewProps = {
  /** One day of the chart, with its returns as fractions. Missing while the chart loads. */
  shown?: { day: string; fund: number; benchmark: number | null }
  /** True while a finger selects the day. Otherwise the last day is shown. */
  isDraging: boolean
  isFullScreen: boolean
  fundType: string
}

/** The legend over the performance chart, which also tells the figures of one day. */
export function NormalPerformanceView({ shown, isDraging, isFullScreen, fundType }: NormalPerformanceViewProps) {
  return (
    <View style={[isFullScreen ? styles.row : styles.column, isDraging && styles.touched]}>
      {isDraging && <Text style={isFullScreen ? styles.dayInRow : styles.day}>{shown?.day}</Text>}
      {shown && (
        <View style={styles.values}>
          <Series color={FUND_COLOR} name="本产品" value={shown.fund} />
          {shown.benchmark !== null && (
            <Series color={BENCHMARK_COLOR} name={benchmarkName(fundType)} value={shown.benchmark} />
          )}
        </View>
      )}
    </View>
  )
}

/**
 * The value is a fraction and is multiplied by 100 for the text alone: 0.0512 is printed from
 * about 5.12. The colour is taken from the unscaled value, whose sign is the same.
 */
function Series({ color, name, value }: { color: string; name: string; value: number }) {
  return (
    <View style={styles.series}>
      <View style={[styles.swatch, { backgroundColor: color }]} />
      <Text style={styles.name}>{name}:</Text>
      <Text style={[styles.value, { color: getColorByValue(value) }]}>{getPercentWithSymbol(value * 100)}</Text>
    </View>
  )
}

/**
 * Both layouts have a fixed height, so nothing below the legend moves when the day's line appears
 * or while the figures are still missing.
 */
export const LEGEND_HEIGHT = 58
export const FULL_LEGEND_HEIGHT = 40

const styles = StyleSheet.create({
  column: { height: LEGEND_HEIGHT, justifyContent: 'center' },
  row: { height: FULL_LEGEND_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  touched: { backgroundColor: '#F5F7FF' },
  day: { marginBottom: 6, fontSize: 14, color: colors.title, textAlign: 'center', fontVariant: ['tabular-nums'] },
  dayInRow: { width: 90, fontSize: 14, color: colors.title, textAlign: 'center', fontVariant: ['tabular-nums'] },
  values: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  series: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 12 },
  swatch: { width: 15, height: 2, borderRadius: 1, marginRight: 6 },
  name: { fontSize: 13, color: colors.content },
  value: { width: 70, fontSize: 13, textAlign: 'center', fontVariant: ['tabular-nums'] },
})

import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'
import { shareText } from '../accounts'
import { diagnosisColors } from './diagnosisColors'

type AssetsRatioBarChartProps = { /** In percent. */ current: number | null; suggested: number | null }

const percent = (value: number): DimensionValue => `${Math.min(Math.max(value, 0), 100)}%`

/** The actual and the suggested share of steady growth. The shorter bar lies on the longer one. */
export function AssetsRatioBarChart({ current, suggested }: AssetsRatioBarChartProps) {
  const held = {
    value: current ?? 0,
    text: shareText(current),
    caption: '当前',
    color: diagnosisColors.held,
    style: styles.held,
  }
  const advised = {
    value: suggested ?? 0,
    text: shareText(suggested),
    caption: '建议',
    color: diagnosisColors.suggested,
    style: styles.suggested,
  }
  const bars = held.value > advised.value ? [advised, held] : [held, advised]
  const [short, long] = bars.map(({ value }) => value) as [number, number]
  const labels = (text: 'text' | 'caption') => (
    <View style={styles.labels}>
      {bars.map((bar, index) => (
        <Text
          key={bar.caption}
          numberOfLines={1}
          // A label ends a little beyond its bar if there is room, and never overlaps the other one.
          style={[
            styles.label,
            bar.style,
            index === 0
              ? { flexShrink: 0, minWidth: percent(Math.min(short + 5, 78)) }
              : { flexShrink: 1, minWidth: LABEL_WIDTH, width: percent(long - short) },
          ]}
        >
          {bar[text]}
        </Text>
      ))}
    </View>
  )
  return (
    <View style={styles.chart}>
      <Text style={styles.name}>稳健增值资产</Text>
      <View style={styles.scale}>
        {labels('text')}
        <View style={styles.track}>
          {bars.toReversed().map(({ caption, value, color }) => (
            <View key={caption} style={[styles.bar, { width: percent(value), backgroundColor: color }]} />
          ))}
        </View>
        {labels('caption')}
      </View>
    </View>
  )
}

/** Room for "63.48%". */
const LABEL_WIDTH = 46

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  name: { fontSize: 12, color: colors.contentLight },
  scale: { flex: 1 },
  labels: { flexDirection: 'row', height: 25, alignItems: 'center' },
  label: { fontSize: 12, textAlign: 'right', fontVariant: ['tabular-nums'] },
  held: { color: '#60718D' },
  suggested: { color: diagnosisColors.suggested, fontWeight: fontWeights.Semibold },
  track: { height: 7, borderRadius: 3.5, backgroundColor: colors.background },
  bar: { position: 'absolute', left: 0, height: 7, borderRadius: 3.5 },
})

import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import { Text } from '@/components/basics'
import { DrawnArc, useRingProgress } from '@/components/charts/DrawnArc'
import { ringArcs } from '@/components/charts/ringArcs'
import { colors } from '@/res'
import type { HoldAssetSlice } from './overviewRules'

const SIZE = 130
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 50
const GAP = 0.8
/** 0.9 points of the ring's length in a millisecond. */
const DURATION = (2 * Math.PI * RADIUS) / 0.9

type HoldAssetPieChartProps = { data: HoldAssetSlice[]; text1: string; text2: string }

/** A ring of the friend's holdings around two lines of text. It is drawn again whenever the figures change. */
export function HoldAssetPieChart({ data, text1, text2 }: HoldAssetPieChartProps) {
  const arcs = ringArcs(data, CENTRE, RADIUS)
  // Beside an empty arc a gap would look like a crack.
  const gap = data.length > 1 && data.every(({ value }) => value > 0) ? GAP : 0
  const progress = useRingProgress(data, DURATION)
  return (
    <View>
      <Svg width={SIZE} height={SIZE}>
        {arcs.map((arc, index) => (
          <DrawnArc key={index} arc={arc} strokeWidth={15} gap={gap} progress={progress} />
        ))}
      </Svg>
      <View style={styles.texts}>
        <Text style={[styles.text, styles.caption]}>{text1}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
          {text2}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  texts: { position: 'absolute', top: 46, right: 28, left: 28 },
  text: { fontSize: 12, lineHeight: 20, fontVariant: ['tabular-nums'], textAlign: 'center', color: colors.title },
  caption: { color: colors.contentLight },
})

import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import { Text } from '@/components/basics'
import { DrawnArc, useRingProgress } from '@/components/charts/DrawnArc'
import { type RingItem, ringArcs } from '@/components/charts/ringArcs'
import { colors } from '@/res'

const SIZE = 90
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
const RADIUS = 40
/** 0.9 points of the ring's length in a millisecond. */
const DURATION = (2 * Math.PI * RADIUS) / 0.9

type HoldPieChartProps = {
  data: RingItem[]
  text1: string
  text1Color?: string
  text2: string
  text2Color?: string
}

/** A small ring that draws itself, around two lines of text. */
export function HoldPieChart({
  data,
  text1,
  text1Color = colors.white,
  text2,
  text2Color = '#E3BE86',
}: HoldPieChartProps) {
  const progress = useRingProgress(data, DURATION)
  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE}>
        {ringArcs(data, CENTRE, RADIUS).map((arc, index) => (
          <DrawnArc key={index} arc={arc} strokeWidth={5} progress={progress} />
        ))}
      </Svg>
      <View style={styles.texts}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text1, { color: text1Color }]}>
          {text1}
        </Text>
        <Text style={[styles.text2, { color: text2Color }]}>{text2}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  texts: { position: 'absolute', top: 26, right: 12, left: 12 },
  text1: { fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], textAlign: 'center' },
  text2: { fontSize: 13, lineHeight: 20, textAlign: 'center' },
})

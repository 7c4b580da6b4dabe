import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import Svg, { Path, Text } from 'react-native-svg'
import { DrawnArc, useRingProgress } from '@/components/charts/DrawnArc'
import { type Point, ringArcs, ringPoint } from '@/components/charts/ringArcs'
import { type RingLabel, ringLabels } from '@/components/charts/ringLabels'
import { DefaultIcon } from '@/components/DefaultIcon'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions } from '@/res'
import { fontFamily } from '@/res/fontFamily'

/** `value` in 万. */
export type AUMSlice = { value: number; color: string; valueTip: string }

/** Friends' holdings by kind of fund, as a ring that draws itself and then shows its labels; blank until they are known. */
export function AUMPieChart({ data: known }: { data: AUMSlice[] | undefined }) {
  const data = known ?? []
  const progress = useRingProgress(data, DURATION)
  const labelStyle = useAnimatedStyle(() => ({ opacity: withTiming(progress.get() < 1 ? 0 : 1, { duration: 150 }) }))

  if (data.every(({ value }) => value <= 0)) {
    return <View style={styles.frame}>{known && <DefaultIcon type="no-data" />}</View>
  }
  const arcs = ringArcs(data, CENTRE, RADIUS)
  return (
    <View style={styles.frame}>
      <Svg width={WIDTH} height={HEIGHT}>
        {arcs.map((arc, index) => (
          <DrawnArc key={index} arc={arc} strokeWidth={STROKE} progress={progress} />
        ))}
      </Svg>
      <Animated.View style={[styles.labels, labelStyle]}>
        <Svg width={WIDTH} height={HEIGHT}>
          {ringLabels(arcs).map((place, index) => (
            <Label key={index} place={place} slice={data[index]!} />
          ))}
        </Svg>
      </Animated.View>
    </View>
  )
}

function Label({ place: { quarter, angle, middle }, slice }: { place: RingLabel; slice: AUMSlice }) {
  const end = ringPoint(CENTRE, EDGE + 20, angle)
  const isRight = quarter === 'rightUp' || quarter === 'rightDown'
  const text = {
    x: end.x + (isRight ? 5 : -5),
    textAnchor: isRight ? 'start' : 'end',
    fontFamily,
    fontSize: 12,
  } as const
  const leader = `M${pair(ringPoint(CENTRE, EDGE, middle))}S${pair(ringPoint(CENTRE, EDGE + 12, middle))} ${pair(end)}`
  return (
    <>
      <Path d={leader} fill="none" stroke={slice.color} strokeWidth={1} />
      <Text {...text} y={end.y - 2} fill={colors.title}>
        {`${formatMoney(slice.value)}万`}
      </Text>
      <Text {...text} y={end.y + 13} fill={colors.contentLight}>
        {slice.valueTip}
      </Text>
    </>
  )
}

const pair = ({ x, y }: Point) => `${x} ${y}`

const WIDTH = dimensions.cw
const HEIGHT = 225
const CENTRE = { x: WIDTH / 2, y: HEIGHT / 2 }
const RADIUS = 50
const STROKE = 30
const EDGE = RADIUS + STROKE / 2
/** In milliseconds: the ring is drawn at a fifth of a point in each. */
const DURATION = (2 * Math.PI * RADIUS) / 0.2

const styles = StyleSheet.create({
  frame: { width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  labels: { position: 'absolute', top: 0, left: 0 },
})

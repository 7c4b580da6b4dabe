import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '@/components/basics'
import { type RingArc, ringArc, ringArcs } from '@/components/ringArcs'
import { colors, fontWeights } from '@/res'
import type { VisitShare } from './visitShares'

const SIZE = 141
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
/** How far a touched part stands out. */
const STEP = 13
const EDGE = SIZE / 2 - STEP
const STROKE = EDGE * 0.3
const RADIUS = EDGE - STROKE / 2
const TURN = 2 * Math.PI
const DURATION = 600

/** What was opened, as a ring that draws itself. A finger turns it and brings a part forward. */
export function VisitRing({ shares, total }: { shares: VisitShare[]; total: number }) {
  const arcs = ringArcs(shares, CENTRE, RADIUS)
  const [chosen, setChosen] = useState(-1)
  const drawnAngle = useSharedValue(0)
  useEffect(() => drawnAngle.set(withTiming(TURN, { duration: DURATION, easing: Easing.linear })), [drawnAngle])

  const turned = useSharedValue(0)
  const held = useSharedValue(0)
  const choose = (angle: number) => {
    const touched = arcs.findIndex(({ endAngle }) => angle < endAngle)
    setChosen(touched === chosen ? -1 : touched)
  }
  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onStart(({ x, y }) => held.set(angleAt(x, y) - turned.get()))
    .onUpdate(({ x, y }) => turned.set(angleAt(x, y) - held.get()))
  const tap = Gesture.Tap()
    .maxDistance(10)
    .onEnd(({ x, y }) => {
      if (Math.hypot(x - CENTRE.x, y - CENTRE.y) < RADIUS - STROKE) return
      scheduleOnRN(choose, (((angleAt(x, y) - turned.get()) % TURN) + TURN) % TURN)
    })
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turned.get()}rad` }] }))

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
      <View style={styles.box}>
        <Animated.View style={turning}>
          <Svg width={SIZE} height={SIZE}>
            {arcs.map((arc, index) => (
              <Arc key={index} arc={arc} isChosen={index === chosen && shares.length > 0} drawnAngle={drawnAngle} />
            ))}
          </Svg>
        </Animated.View>
        <View style={styles.texts}>
          <Text style={styles.name}>总访问次数</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
            {total}
          </Text>
        </View>
      </View>
    </GestureDetector>
  )
}

/** Clockwise from twelve o'clock. */
function angleAt(x: number, y: number): number {
  'worklet'
  return Math.atan2(x - CENTRE.x, CENTRE.y - y)
}

const AnimatedPath = Animated.createAnimatedComponent(Path)

type ArcProps = { arc: RingArc; isChosen: boolean; drawnAngle: SharedValue<number> }

function Arc({ arc, isChosen, drawnAngle }: ArcProps) {
  const step = isChosen ? STEP : 0
  const radius = RADIUS + step / 2
  const { color, startAngle, angle } = arc
  const { d, arcLength } = ringArc(color, startAngle, angle, CENTRE, radius)
  const animatedProps = useAnimatedProps(() => {
    const drawn = (drawnAngle.get() - startAngle) * radius
    return { strokeDashoffset: arcLength - Math.min(arcLength, Math.max(0, drawn)) }
  })
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={STROKE + step}
      strokeDasharray={[arcLength, arcLength]}
      animatedProps={animatedProps}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, userSelect: 'none' },
  texts: {
    position: 'absolute',
    top: 0,
    right: 34,
    bottom: 0,
    left: 34,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  name: { fontSize: 12, color: colors.contentLight },
  total: {
    marginTop: 2,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})

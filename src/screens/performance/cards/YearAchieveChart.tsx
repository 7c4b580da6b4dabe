import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { type RingItem, ringArcs, ringPoint } from '@/components/charts/ringArcs'
import { colors } from '@/res'

const SIZE = 110
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
/** The distance by which a touched part moves outwards. */
const SHIFT = 13
const OUTER = SIZE / 2 - SHIFT
const THICKNESS = OUTER * 0.2
const RADIUS = OUTER - THICKNESS / 2
/** The space between two parts. */
const GAP = 1

/** A ring of shares. It can be turned with a finger, and a part that is touched moves outwards. */
export function YearAchieveChart({ parts }: { parts: RingItem[] }) {
  const isEmpty = parts.every(({ value }) => value <= 0)
  const arcs = ringArcs(isEmpty ? [{ value: 1, color: colors.background }] : parts, CENTRE, RADIUS)
  const [chosen, setChosen] = useState<number | null>(null)
  const turned = useSharedValue(Math.PI / 4)
  const startedAt = useSharedValue(0)

  const choose = (angle: number) => {
    const touched = arcs.findIndex(({ startAngle, endAngle }) => startAngle <= angle && angle < endAngle)
    setChosen(isEmpty || touched === chosen ? null : touched)
  }
  const turn = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onBegin((touch) => startedAt.set(turned.get() - angleAt(touch)))
    .onUpdate((touch) => turned.set(startedAt.get() + angleAt(touch)))
  const touch = Gesture.Tap()
    .maxDistance(10)
    .onEnd((touch) => {
      const angle = (angleAt(touch) - turned.get()) % (2 * Math.PI)
      scheduleOnRN(choose, angle < 0 ? angle + 2 * Math.PI : angle)
    })
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turned.get()}rad` }] }))

  return (
    <GestureDetector gesture={Gesture.Exclusive(turn, touch)} touchAction="pan-y">
      {/* The gestures belong to this view because it doesn't turn with the ring: a place in it always means the same
          angle. */}
      <View role="img" aria-label="本年新增投资额分布" style={styles.ring}>
        <Animated.View style={turning}>
          <Svg width={SIZE} height={SIZE}>
            {arcs.map(({ d, color, startAngle, endAngle, arcLength }, index) => {
              const out = ringPoint({ x: 0, y: 0 }, index === chosen ? SHIFT : 0, (startAngle + endAngle) / 2)
              return (
                <Path
                  key={index}
                  d={d}
                  fill="none"
                  stroke={color}
                  strokeWidth={THICKNESS}
                  strokeDasharray={[Math.max(0, arcLength - (arcs.length > 1 ? GAP : 0)), SIZE * 4]}
                  transform={`translate(${out.x} ${out.y})`}
                />
              )
            })}
          </Svg>
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

/** The angle of a touch, clockwise from the top. */
function angleAt({ x, y }: { x: number; y: number }) {
  'worklet'
  return Math.atan2(x - SIZE / 2, SIZE / 2 - y)
}

const styles = StyleSheet.create({ ring: { width: SIZE, height: SIZE } })

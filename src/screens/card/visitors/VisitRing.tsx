/*
 * Draws the shares as arcs around a total and handles two gestures on them. A sideways drag
 * changes a shared value that rotates the drawing without a React render. A tap is converted into
 * an angle on the unturned ring, then passed to React state, which widens the part found there.
 * The total lies outside the rotated view, so it stays upright.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import Svg from 'react-native-svg'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '@/components/basics'
import { DrawnArc, useRingProgress } from '@/components/charts/DrawnArc'
import { ringArc, ringArcs } from '@/components/charts/ringArcs'
import { colors, fontWeights } from '@/res'
import type { VisitShare } from './visitShares'

const SIZE = 141
const CENTRE = { x: SIZE / 2, y: SIZE / 2 }
/** The distance by which a touched part moves outwards. */
const STEP = 13
/**
 * The space for a widened part is reserved here. SIZE 141 gives an EDGE of 57.5, a STROKE of 17.25
 * and a RADIUS of 48.875, so the ring normally covers 40.25 to 57.5 from the centre.
 */
const EDGE = SIZE / 2 - STEP
const STROKE = EDGE * 0.3
const RADIUS = EDGE - STROKE / 2
const TURN = 2 * Math.PI

/**
 * The visits by kind of content, as a ring that draws itself. It can be turned with a finger, and a part that is
 * touched moves outwards.
 */
export function VisitRing({ shares, total }: { shares: VisitShare[]; total: number }) {
  const arcs = ringArcs(shares, CENTRE, RADIUS)
  const [chosen, setChosen] = useState(-1)
  const progress = useRingProgress(shares, 600)

  const turned = useSharedValue(0)
  const held = useSharedValue(0)
  // Takes the first arc that ends beyond the angle, so the arcs must be in ascending order.
  // Touching the chosen part again, or finding no arc, leaves nothing chosen.
  const choose = (angle: number) => {
    const touched = arcs.findIndex(({ endAngle }) => angle < endAngle)
    setChosen(touched === chosen ? -1 : touched)
  }
  // `held` keeps the offset between finger and ring, so the ring doesn't jump when a drag starts.
  // With the ring at 0.5 and a touch at 1.2, `held` is 0.7, and moving to 1.5 turns the ring to
  // 0.8. Mostly vertical movement fails the gesture and is left to the page's scrolling.
  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onStart(({ x, y }) => held.set(angleAt(x, y) - turned.get()))
    .onUpdate(({ x, y }) => turned.set(angleAt(x, y) - held.get()))
  // Touches well inside the hole are ignored. Subtracting `turned` undoes the rotation, and the
  // double remainder brings the result into 0 to 2π: -π/2 becomes 3π/2. `choose` sets React state,
  // so it is scheduled on the RN thread.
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
            {arcs.map((arc, index) => {
              // Adding the step to the stroke and half of it to the radius keeps the inner edge at
              // 40.25 and moves the outer one to 70.5, exactly the edge of the box. Without
              // shares, no arc is widened.
              const step = index === chosen && shares.length > 0 ? STEP : 0
              const { color, startAngle, angle } = arc
              const shown = step ? ringArc(color, startAngle, angle, CENTRE, RADIUS + step / 2) : arc
              return <DrawnArc key={index} arc={shown} strokeWidth={STROKE + step} progress={progress} />
            })}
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

/** The angle of a touch, clockwise from the top. */
function angleAt(x: number, y: number): number {
  'worklet'
  // The swapped arguments put zero at the top: a touch straight to the right gives π/2. Results
  // lie between -π and π, so the value jumps by a full turn at the bottom, which looks the same as
  // a rotation.
  return Math.atan2(x - CENTRE.x, CENTRE.y - y)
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

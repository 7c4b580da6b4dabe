import { useEffect } from 'react'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { Path } from 'react-native-svg'
import type { RingArc, RingItem } from './ringArcs'

const TURN = 2 * Math.PI
const AnimatedPath = Animated.createAnimatedComponent(Path)

type DrawnArcProps = {
  arc: RingArc
  strokeWidth: number
  /** The part of the ring that has been drawn, from 0 to 1. */
  progress: SharedValue<number>
  /** Draws the arcs one after the other, or all at once. */
  order?: 'sequence' | 'parallel'
  /** The space between this arc and the next one. */
  gap?: number
}

/** A part of a ring that draws itself clockwise. */
export function DrawnArc({ arc, strokeWidth, progress, order = 'sequence', gap = 0 }: DrawnArcProps) {
  const { d, color, startAngle, angle, arcLength } = arc
  const length = Math.max(0, arcLength - gap)
  const animatedProps = useAnimatedProps(() => {
    const drawnAngle = order === 'sequence' ? progress.get() * TURN - startAngle : progress.get() * angle
    const drawn = angle > 0 ? (drawnAngle / angle) * arcLength : 0
    return { strokeDashoffset: length - Math.min(length, Math.max(0, drawn)) }
  })
  return (
    <AnimatedPath
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeDasharray={[length, arcLength]}
      animatedProps={animatedProps}
    />
  )
}

/** Goes from 0 to 1 within `duration` milliseconds, and again when the ring gets other figures. */
export function useRingProgress(items: readonly RingItem[], duration: number): SharedValue<number> {
  const progress = useSharedValue(0)
  const figures = JSON.stringify(items)
  // biome-ignore lint/correctness/useExhaustiveDependencies: other figures draw the ring anew, the same ones don't
  useEffect(() => {
    progress.set(0)
    progress.set(withTiming(1, { duration, easing: Easing.linear }))
  }, [figures, duration, progress])
  return progress
}

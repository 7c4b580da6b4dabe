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
  /** How much of the ring is drawn, from 0 to 1. */
  progress: SharedValue<number>
  /** Each arc waits for the one before it, or all are drawn at once. */
  order?: 'sequence' | 'parallel'
  /** What stays free of the arc's length before the next one. */
  gap?: number
}

/** A part of a ring that draws itself, clockwise. */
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

/** Runs from 0 to 1 in so many milliseconds, and again whenever the ring shows other figures. */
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

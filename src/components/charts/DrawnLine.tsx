/*
 * Draws a curve as one dash as long as the curve itself, and shifts that dash into view as
 * progress goes from 0 to 1. It also turns points into the text that SVG shapes take.
 */
import { useEffect } from 'react'
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import { Circle, Polyline } from 'react-native-svg'
import { calculateLineLength, type Point } from './chartGeometry'

type DrawnLineProps = {
  points: Point[]
  color: string
  width?: number
  /** In milliseconds. */
  duration?: number
}

/** A curve that draws itself once. Give another curve another key. */
export function DrawnLine({ points, color, width = 1.5, duration = 1500 }: DrawnLineProps) {
  const progress = useSharedValue(0)
  useEffect(() => progress.set(withTiming(1, { duration })), [progress, duration])
  // Rounded up so that the dash reaches the end of the curve: 12.3 becomes 13. An offset of 13
  // hides it all, 0 shows it all.
  const length = Math.ceil(calculateLineLength(points))
  const drawing = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - progress.get()) }))

  const [first] = points
  // A single point has no length to draw, so it becomes a dot.
  if (points.length < 2) return first ? <Circle cx={first.x} cy={first.y} r={2} fill={color} /> : null
  return (
    <AnimatedPolyline
      points={pointText(points)}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeLinejoin="round"
      strokeDasharray={[length, length]}
      animatedProps={drawing}
    />
  )
}

const AnimatedPolyline = Animated.createAnimatedComponent(Polyline)

export const pointText = (points: readonly Point[]) =>
  points.map(({ x, y }) => `${x.toFixed(2)} ${y.toFixed(2)}`).join(',')

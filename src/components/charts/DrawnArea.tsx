import { useEffect } from 'react'
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated'
import { Polygon } from 'react-native-svg'
import type { ChartFrame, Point } from './chartGeometry'
import { pointText } from './DrawnLine'

type DrawnAreaProps = { points: Point[]; frame: ChartFrame; color: string; duration?: number }

/** The area between a curve and the last grid line. It fades in once, while the curve draws itself. */
export function DrawnArea({ points, frame: { left, lineWidth, bottom }, color, duration = 1500 }: DrawnAreaProps) {
  const opacity = useSharedValue(0)
  useEffect(() => opacity.set(withTiming(1, { duration })), [opacity, duration])
  const fading = useAnimatedProps(() => ({ fillOpacity: opacity.get() }))
  const outline = [...points, { x: left + lineWidth, y: bottom }, { x: left, y: bottom }]
  return <AnimatedPolygon points={pointText(outline)} fill={color} animatedProps={fading} />
}

const AnimatedPolygon = Animated.createAnimatedComponent(Polygon)

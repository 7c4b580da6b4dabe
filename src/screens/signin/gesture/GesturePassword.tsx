import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { colors } from '@/res'
import { Circles, type CirclesHandle } from './Circles'
import { generateDefalutCircles, type Point, pointsAlong } from './gestureGeometry'
import { type GestureStatus, statusColor } from './gestureStatus'
import { Line, type LineHandle } from './Line'
import { Lines, type LinesHandle } from './Lines'

type Props = {
  style?: StyleProp<ViewStyle>
  width: number
  height: number
  status: GestureStatus
  /** Hides the strokes; the joined points still show. */
  transparentLine?: boolean
  /** Milliseconds that a finished path stays on the pad. */
  interval: number
  innerCircle?: boolean
  outerCircle?: boolean
  onStart?: () => void
  /** The path so far, each time a point joins it. */
  onMove?: (pattern: string) => void
  /** The finished path. A touch that met no point has none. */
  onEnd?: (pattern: string) => void
  /** The pad has cleared the finished path. */
  onReset?: () => void
}

const STATUS_COLORS = { wrongColor: colors.warning, rightColor: colors.primary }

/**
 * A pad on which one finger joins points to a pattern: the ids "1" to "9", row by row, in the order in which it met them.
 * A point joins once.
 */
export function GesturePassword(props: Props) {
  const { style, width, height, status, transparentLine = false, interval } = props
  const { innerCircle = false, outerCircle = false } = props
  const radius = Math.min(width, height) / 10
  const circles = useRef<CirclesHandle>(null)
  const lines = useRef<LinesHandle>(null)
  const fingerLine = useRef<LineHandle>(null)
  const path = useRef<{ pattern: string; finger: Point }>({ pattern: '', finger: { x: 0, y: 0 } })
  const [isFinished, setIsFinished] = useState(false)

  const draw = (pattern: string) => {
    path.current.pattern = pattern
    const points = generateDefalutCircles(radius)
    const joined = [...pattern].map((id) => points[Number(id) - 1]!)
    circles.current?.update(points.map((point) => ({ ...point, isActive: joined.includes(point) })))
    lines.current?.update(joined.slice(1).map((end, index) => ({ start: joined[index]!, end })))
    return joined.at(-1)
  }
  const clear = () => {
    setIsFinished(false)
    draw('')
    props.onReset?.()
  }
  const clearLater = useEffectEvent(clear)
  useEffect(() => {
    if (!isFinished) return
    const timer = setTimeout(() => clearLater(), interval)
    return () => clearTimeout(timer)
  }, [isFinished, interval])

  const moveTo = (finger: Point) => {
    const met = pointsAlong({ start: path.current.finger, end: finger }, radius)
    path.current.finger = finger
    for (const id of met) {
      if (path.current.pattern.includes(id)) continue
      const start = draw(path.current.pattern + id)
      fingerLine.current?.setNativeProps({ start })
      props.onMove?.(path.current.pattern)
    }
    if (path.current.pattern) fingerLine.current?.setNativeProps({ end: finger })
  }
  const start = (finger: Point) => {
    if (isFinished) clear()
    props.onStart?.()
    path.current.finger = finger
    moveTo(finger)
  }
  const end = () => {
    const nowhere = { x: 0, y: 0 }
    fingerLine.current?.setNativeProps({ start: nowhere, end: nowhere })
    if (!path.current.pattern) return
    setIsFinished(true)
    props.onEnd?.(path.current.pattern)
  }
  const drawing = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    .shouldCancelWhenOutside(false)
    .onBegin(({ x, y }) => start({ x, y }))
    .onUpdate(({ x, y }) => moveTo({ x, y }))
    .onFinalize(end)

  return (
    <GestureDetector gesture={drawing}>
      <View style={[{ width, height }, style]} accessibilityLabel="手势密码">
        <View style={styles.drawing}>
          <Circles
            ref={circles}
            radius={radius}
            status={status}
            normalColor={colors.line}
            {...STATUS_COLORS}
            innerCircle={innerCircle}
            outerCircle={outerCircle}
          />
          <Lines ref={lines} status={status} {...STATUS_COLORS} transparentLine={transparentLine} />
          <Line ref={fingerLine} color={statusColor(status, STATUS_COLORS)} transparentLine={transparentLine} />
        </View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({ drawing: { flex: 1, pointerEvents: 'none' } })

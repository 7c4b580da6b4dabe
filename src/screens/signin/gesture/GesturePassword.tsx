import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { followsFinger, type Touch, touchedAt } from '@/platform/touch'
import { colors, dimensions } from '@/res'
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
  /** Milliseconds for which a finished path stays visible. */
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

/** `down` is the touch that began it, and `place` where that finger was last. */
type Path = { pattern: string; down?: Touch; place: Point }

const SIZE = dimensions.sw * 0.8
/** The settings that all pads of the app share. */
export const usualPad = { width: SIZE, height: SIZE, interval: 500, innerCircle: true, outerCircle: true }

const NOWHERE = { x: 0, y: 0 }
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
  const path = useRef<Path>({ pattern: '', place: NOWHERE })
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

  const moveTo = (place: Point) => {
    const met = pointsAlong({ start: path.current.place, end: place }, radius)
    path.current.place = place
    for (const id of met) {
      if (path.current.pattern.includes(id)) continue
      const start = draw(path.current.pattern + id)
      fingerLine.current?.setNativeProps({ start })
      props.onMove?.(path.current.pattern)
    }
    if (path.current.pattern) fingerLine.current?.setNativeProps({ end: place })
  }
  const start = ({ nativeEvent }: GestureResponderEvent) => {
    if (isFinished) clear()
    props.onStart?.()
    path.current.down = nativeEvent
    path.current.place = touchedAt(nativeEvent, nativeEvent)
    moveTo(path.current.place)
  }
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { down } = path.current
    // A second finger must not tear the path apart.
    if (nativeEvent.identifier === down?.identifier) moveTo(touchedAt(down, nativeEvent))
  }
  const leaveFinger = () => fingerLine.current?.setNativeProps({ start: NOWHERE, end: NOWHERE })
  const end = () => {
    leaveFinger()
    if (!path.current.pattern) return
    setIsFinished(true)
    props.onEnd?.(path.current.pattern)
  }
  /** The system has taken over the touch, such as for a call; the path doesn't count. */
  const breakOff = () => {
    leaveFinger()
    clear()
  }

  return (
    <View
      role="group"
      accessibilityLabel="手势密码"
      style={[{ width, height }, followsFinger, style]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={breakOff}
    >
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
  )
}

// Only the pad itself may be touched, as the position of a touch is relative to the view under it.
const styles = StyleSheet.create({ drawing: { flex: 1, pointerEvents: 'none' } })

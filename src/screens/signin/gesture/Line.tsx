/*
 * Draws a straight stroke between two points as a thin View, turned to the right angle. The ends
 * come from the props or through the handle, which changes them without a render of the parent.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { colors, hairs } from '@/res'
import { getTransform, isEquals, type Segment } from './gestureGeometry'

/** Moves the ends that are given, as the finger needs it many times a second. */
export type LineHandle = { setNativeProps(ends: Partial<Segment>): void }

type Props = Partial<Segment> & { ref?: Ref<LineHandle>; color?: string; transparentLine?: boolean }

const ORIGIN = { x: 0, y: 0 }

export function Line({ ref, color = colors.primary, transparentLine = false, start = ORIGIN, end = ORIGIN }: Props) {
  // Merged, so moving `end` alone keeps an earlier `start`. An end set here goes before its prop
  // from then on.
  const [moved, setMoved] = useState<Partial<Segment>>({})
  useImperativeHandle(ref, () => ({ setNativeProps: (ends) => setMoved((before) => ({ ...before, ...ends })) }))
  const from = moved.start ?? start
  const to = moved.end ?? end
  if (isEquals(from, to)) return null

  // From (20, 20) to (20, 80), d is 60, a is π/2, x is -30 and y is 30.
  const { d, a, x, y } = getTransform(from, to)
  return (
    <View
      style={[
        styles.stroke,
        {
          left: from.x,
          top: from.y - THICKNESS / 2,
          width: d,
          backgroundColor: transparentLine ? colors.transparent : color,
          transform: [{ translateX: x }, { translateY: y }, { rotate: `${a}rad` }],
        },
      ]}
    />
  )
}

/**
 * Must stand before `styles`, which reads it while the module loads.
 */
const THICKNESS = hairs(5)

const styles = StyleSheet.create({ stroke: { position: 'absolute', height: THICKNESS } })

/*
 * Draws one point of the gesture pad as a ring with a dot inside, placed by its centre. An active
 * point takes the status colour on both.
 */
import { StyleSheet, View } from 'react-native'
import { colors, hairs } from '@/res'
import type { Point } from './gestureGeometry'

export type CircleLook = {
  radius: number
  normalColor: string
  /** Round rather than square. */
  innerCircle: boolean
  outerCircle: boolean
}
type Props = CircleLook & Point & { active: boolean; statusColor: string }

/**
 * x and y are the centre, so the corner is found by subtracting the radius: x 100 with radius 30
 * gives left 70 and width 60.
 */
export function Circle({ x, y, radius, active, normalColor, statusColor, innerCircle, outerCircle }: Props) {
  // A third of the ring's width: radius 30 gives a dot of 20.
  const dot = (2 * radius) / 3
  return (
    <View
      style={[
        styles.ring,
        {
          left: x - radius,
          top: y - radius,
          width: 2 * radius,
          height: 2 * radius,
          borderRadius: outerCircle ? radius : 0,
          borderColor: active ? statusColor : normalColor,
        },
      ]}
    >
      <View
        style={[
          styles.dot,
          { width: dot, height: dot, borderRadius: innerCircle ? dot / 2 : 0 },
          active && { backgroundColor: statusColor },
        ]}
      />
    </View>
  )
}

const BORDER = hairs(4)

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: BORDER,
    backgroundColor: colors.white,
  },
  dot: { borderWidth: BORDER, borderColor: colors.transparent },
})

/*
 * Holds the points' state apart from the pad, so that a finger joining points redraws this layer
 * without rendering the whole pad. The pad pushes new records through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, type CircleLook } from './Circle'
import { type CircleRecord, generateDefalutCircles } from './gestureGeometry'
import { type StatusColors, type StatusProps, statusColor } from './gestureStatus'

export type CirclesHandle = { update(circles: CircleRecord[]): void }

type Props = CircleLook & StatusProps & StatusColors & { ref?: Ref<CirclesHandle> }

/** The nine points. */
export function Circles({ ref, status, wrongColor, rightColor, ...look }: Props) {
  // Computed once, on the first render; later records come through update.
  const [circles, setCircles] = useState(() => generateDefalutCircles(look.radius))
  // The copy gives React a new array, so even a list changed in place is drawn again.
  useImperativeHandle(ref, () => ({ update: (newCircles) => setCircles([...newCircles]) }))
  return (
    <View style={StyleSheet.absoluteFill}>
      {circles.map(({ x, y, isActive }, index) => (
        <Circle
          key={index}
          {...look}
          x={x}
          y={y}
          active={isActive}
          statusColor={statusColor(status, { wrongColor, rightColor })}
        />
      ))}
    </View>
  )
}

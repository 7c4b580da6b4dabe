/*
 * Draws one `Line` for each segment of a list that it keeps in its own state. The owner replaces
 * the whole list through `update`, so a new stroke needs no render of the owner.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Segment } from './gestureGeometry'
import { type StatusColors, type StatusProps, statusColor } from './gestureStatus'
import { Line } from './Line'

export type LinesHandle = { update(segments: Segment[]): void }

type Props = StatusProps & StatusColors & { ref?: Ref<LinesHandle>; transparentLine: boolean }

/** The strokes between the joined points. */
export function Lines({ ref, status, wrongColor, rightColor, transparentLine }: Props) {
  const [segments, setSegments] = useState<Segment[]>([])
  // The copy matters: given the same array again, React would see no change and skip the render.
  useImperativeHandle(ref, () => ({ update: (newSegments) => setSegments([...newSegments]) }))
  return (
    <View style={StyleSheet.absoluteFill}>
      {segments.map((segment, index) => (
        <Line
          key={index}
          {...segment}
          color={statusColor(status, { wrongColor, rightColor })}
          transparentLine={transparentLine}
        />
      ))}
    </View>
  )
}

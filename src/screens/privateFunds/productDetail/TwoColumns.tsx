/*
 * Draws one row of a table with two columns; callers stack such rows to show fees, returns and net
 * values. Heading and frame are separate switches, so the same component serves for headings and
 * data, with or without lines.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions } from '@/res'

type TwoColumnsProps = {
  left: string
  right: string
  /**
   * Applies to the right cell alone. It comes last in the style list and so wins over the
   * heading's colour too.
   */
  rightColor?: string
  /** A table's heading. */
  isHead?: boolean
  /** Draws a line around and between the cells. */
  isFramed?: boolean
}

/** A line of a table with two equal columns. */
export function TwoColumns({ left, right, rightColor, isHead = false, isFramed = false }: TwoColumnsProps) {
  return (
    <View style={[styles.row, isHead && styles.head, isFramed && styles.frame]}>
      <Text style={[styles.cell, isHead && styles.headCell]}>{left}</Text>
      {isFramed && <View style={styles.line} />}
      <Text style={[styles.cell, isHead && styles.headCell, rightColor !== undefined && { color: rightColor }]}>
        {right}
      </Text>
    </View>
  )
}

/**
 * The frame's negative top margin slides a framed row over the lower border of the row above, so
 * neighbours share one hairline.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, backgroundColor: colors.white },
  head: { minHeight: 36, backgroundColor: colors.background },
  frame: { borderWidth: dimensions.hair, borderColor: colors.line, marginTop: -dimensions.hair },
  line: { alignSelf: 'stretch', borderLeftWidth: dimensions.hair, borderLeftColor: colors.line },
  cell: {
    flex: 1,
    paddingHorizontal: 8,
    paddingVertical: 8,
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.title,
  },
  headCell: { fontSize: 13, color: colors.contentLight },
})

import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { getColorByValue, getPercentWithSymbol } from '@/platform/fundValues'
import { colors, dimensions } from '@/res'

type FundTableProps = {
  columns: {
    title: string
    /** Columns without a width share the rest of the row. */
    width?: number
  }[]
  /** Each cell is drawn inside a `Text`. */
  rows: ReactNode[][]
}

/** Figures of a fund in columns. The first and the last column keep to the page's margins. */
export function FundTable({ columns, rows }: FundTableProps) {
  const styleOf = (index: number) => [
    columns[index]!.width === undefined ? styles.flexible : { width: columns[index]!.width },
    index === 0 ? styles.first : index === columns.length - 1 ? styles.last : styles.middle,
  ]
  return (
    <View style={styles.table}>
      <View style={styles.header}>
        {columns.map(({ title }, index) => (
          <Text key={title} numberOfLines={1} style={[styles.title, styleOf(index)]}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map((cells, row) => (
        <View key={row} style={[styles.row, row > 0 && styles.line]}>
          {cells.map((cell, index) => (
            <Text key={index} numberOfLines={1} adjustsFontSizeToFit style={[styles.cell, styleOf(index)]}>
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </View>
  )
}

/** A return in percent, for a cell. */
export const Rise = ({ value }: { value: number | null }) => (
  <Text style={{ color: getColorByValue(value) }}>{getPercentWithSymbol(value)}</Text>
)

const styles = StyleSheet.create({
  face: { height: 300 },
  table: { paddingHorizontal: dimensions.h },
  header: { flexDirection: 'row', alignItems: 'center', height: 40 },
  row: { flexDirection: 'row', alignItems: 'center', height: 48 },
  line: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  title: { fontSize: 13, color: colors.contentLight },
  cell: { fontSize: 15, color: colors.title, fontVariant: ['tabular-nums'] },
  flexible: { flex: 1 },
  first: { textAlign: 'left' },
  middle: { paddingHorizontal: 2, textAlign: 'center' },
  last: { textAlign: 'right' },
})

/** For the loading, empty and error views in place of a table. */
export const faces = { loadingStyle: styles.face, emptyStyle: styles.face, errorStyle: styles.face }

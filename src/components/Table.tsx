import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { Text } from './basics'

/** An item's own style overrides that of its column, and that one the table's. */
type CellStyles = { itemStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> }
type TableItem = CellStyles & { text?: string }
type TableColumn = CellStyles & { items: TableItem[] }
export type TableData = CellStyles & { columns: TableColumn[] }

export function Table({ data, style }: { data: TableData; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.table, style]}>
      {data.columns.map((column, columnIndex) => (
        <View key={columnIndex}>
          {column.items.map((item, rowIndex) => (
            <View
              key={`${item.text}_${rowIndex}`}
              style={[
                styles.cell,
                data.itemStyle,
                column.itemStyle,
                item.itemStyle,
                // The cell above or to the left has drawn this line already.
                rowIndex > 0 && { borderTopWidth: 0 },
                columnIndex > 0 && { borderLeftWidth: 0 },
              ]}
            >
              <Text style={[styles.text, data.textStyle, column.textStyle, item.textStyle]}>{item.text ?? ''}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  table: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderWidth: dimensions.hair,
    borderColor: colors.title,
  },
  // The height keeps the cells of a row level, even if one is empty.
  text: { minHeight: 20, fontSize: 14, lineHeight: 20, color: colors.title },
})

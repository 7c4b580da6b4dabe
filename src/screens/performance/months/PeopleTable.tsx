/*
 * Lays out rows of text in columns of fixed width, with a gap that adapts to the screen. The head
 * stands outside the vertical list and so stays in place while the rows move; both are inside the
 * horizontal scroll view and therefore move sideways together. Rows are keyed by position and need
 * no id.
 */
import { FlashList } from '@shopify/flash-list'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView, Text } from '@/components/basics'
import { colors, dimensions } from '@/res'

/**
 * The title also serves as the key of the column, so titles within a table must differ.
 */
export type PeopleColumn<Row> = { title: string; width: number; text: (row: Row) => string }

type PeopleTableProps<Row> = { columns: PeopleColumn<Row>[]; rows: Row[] }

/** A table of people that scrolls up and down below its head, and sideways if it is too wide. */
export function PeopleTable<Row>({ columns, rows }: PeopleTableProps<Row>) {
  const { bottom } = useSafeAreaInsets()
  // Starts from the padding on both sides of a row, then adds the column widths; gaps are not
  // counted yet.
  const content = columns.reduce((sum, column) => sum + column.width, 2 * dimensions.h)
  // The columns move closer before the table scrolls sideways.
  const fitting = (dimensions.sw - content) / (columns.length - 1)
  // Take a screen of 375 and a padding of 15. Columns of 100, 80 and 80 need 290, which would
  // leave 42.5 per gap, cut to 20. Columns of 120, 120 and 100 need 370, leaving 2.5, raised to 5;
  // the table is then 380 wide and scrolls.
  const gap = Math.min(Math.max(fitting, LEAST_GAP), GAP)
  const width = content + gap * (columns.length - 1)
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.table}
      contentContainerStyle={{ width: Math.max(width, dimensions.sw) }}
    >
      <View style={styles.table}>
        <View style={[styles.row, styles.head, { gap }]}>
          {columns.map(({ title, width }) => (
            <Text key={title} numberOfLines={1} style={[styles.title, { width }]}>
              {title}
            </Text>
          ))}
        </View>
        <FlashList
          data={rows}
          keyExtractor={(_row, index) => String(index)}
          contentContainerStyle={{ paddingBottom: bottom }}
          renderItem={({ item }) => (
            <View style={[styles.row, { gap }]}>
              {columns.map(({ title, width, text }, index) => (
                // Long names are cut; figures shrink instead.
                <Text key={title} numberOfLines={1} adjustsFontSizeToFit={index > 0} style={[styles.text, { width }]}>
                  {text(item)}
                </Text>
              ))}
            </View>
          )}
        />
      </View>
    </ScrollView>
  )
}

const GAP = 20
const LEAST_GAP = 5

const styles = StyleSheet.create({
  table: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingHorizontal: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderColor: colors.line,
  },
  head: { height: 38 },
  title: { fontSize: 12, color: '#666666' },
  text: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
})

/*
 * Shows the four visitor counts as tiles in two rows. It only formats what it is given, and the
 * table of cells decides their order and captions.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { VisitorCounts } from '@/core/requests/visitors'
import { colors, dimensions, fontWeights } from '@/res'

/**
 * `count` is a key of VisitorCounts, so its spelling has to follow that type exactly, including
 * `visiortCountMonth`. `name` is also the React key and must stay unique.
 */
const cells: { name: string; count: keyof VisitorCounts }[] = [
  { name: '累计访客', count: 'visitorCount' },
  { name: '昨日访客新增', count: 'visitorCountYes' },
  { name: '近7日新增访客', count: 'visitorCountWeek' },
  { name: '近30日新增访客', count: 'visiortCountMonth' },
]

/**
 * An empty, zero or absent count is shown as '0', so a tile is never blank.
 */
export const VisitorAnalysisHeader = ({ visitorData }: { visitorData: VisitorCounts }) => (
  <View style={styles.panel}>
    <Text accessibilityRole="header" style={styles.title}>
      数据概览
    </Text>
    <View style={styles.cells}>
      {cells.map(({ name, count }) => (
        <View key={name} style={styles.cell}>
          <Text style={styles.name}>{name}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {visitorData[count] || '0'}
          </Text>
        </View>
      ))}
    </View>
  </View>
)

/**
 * Two cells and a gap of 10 fill a row: with a content width of 350 each cell is 170 wide. The
 * four cells therefore wrap after the second, and `rowGap` repeats the same distance between the
 * rows.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: 16, paddingBottom: 18, paddingHorizontal: dimensions.h, backgroundColor: colors.white },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  cells: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10, marginTop: 14 },
  cell: {
    width: (dimensions.cw - 10) / 2,
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  name: { fontSize: 13, color: colors.contentLight },
  value: { fontSize: 22, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: colors.title },
})

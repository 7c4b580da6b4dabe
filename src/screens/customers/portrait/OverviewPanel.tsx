import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { DataOverView } from '@/core/requests/portrait'
import { colors, dimensions, fontWeights } from '@/res'

const COUNTS: [name: keyof DataOverView, caption: string][] = [
  ['total_num', '名下好友累计'],
  ['cun_num', '有存量好友'],
  ['bk_num', '近7日累计新增开户'],
  ['wbk_num', '未实名用户'],
]

/** The number of friends; "--" while it is unknown. */
export function OverviewPanel({ overview }: { overview: DataOverView | null }) {
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" style={styles.title}>
        数据概览
      </Text>
      <View style={styles.cells}>
        {COUNTS.map(([name, caption]) => (
          <View key={name} style={styles.cell}>
            <Text style={styles.caption}>{caption}</Text>
            <Text style={styles.count}>{overview?.[name] || '--'}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: dimensions.h, paddingVertical: 25 },
  title: { fontSize: 17, fontWeight: fontWeights.Bold, color: colors.title },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 25, marginTop: 20 },
  cell: { width: '50%' },
  caption: { fontSize: 13, color: colors.content },
  count: {
    marginTop: 6,
    fontSize: 17,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})

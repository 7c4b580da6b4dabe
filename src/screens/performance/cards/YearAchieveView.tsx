/*
 * Shows the year's new investments as a total, a ring and a table, with a link to the monthly
 * results. The ring and the table are drawn from one list made by yearParts, so a row's square has
 * the colour of its part in the ring. The data comes from the parent, and nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { PlainText } from '@/components/PlainText'
import type { YearAchievement } from '@/core/requests/performance'
import { formatWan } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { YearAchieveChart } from './YearAchieveChart'
import { yearParts } from './yearParts'

type YearAchieveViewProps = { yearAchievement: YearAchievement | null; onSeeMonthPerfomancePress: () => void }

/** The new investments of friends this year, by kind. */
export function YearAchieveView({ yearAchievement, onSeeMonthPerfomancePress }: YearAchieveViewProps) {
  // Null leaves out everything, the link too, whereas a year of zeros is still shown with an empty
  // ring.
  if (!yearAchievement) return null
  // There are two parts, or three when private funds are above zero. Their names are also the keys
  // of the rows and must stay distinct.
  const parts = yearParts(yearAchievement)
  // The total comes ready in the data and isn't added up from the parts. A missing or zero total
  // is shown as a plain 0, without going through formatWan.
  const total = yearAchievement.sumYearTotalArchive
  return (
    <>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.head}>
        本年新增投资额(万)：<Text style={styles.total}>{total ? formatWan(total) : 0}</Text>
      </Text>
      <Divider />
      <View style={styles.content}>
        <YearAchieveChart parts={parts} />
        <View style={styles.table}>
          <Row name="类别" amount="单位(万)" isHead />
          {parts.map(({ name, color, value }) => (
            <Row key={name} name={name} color={color} amount={formatWan(value)} />
          ))}
        </View>
      </View>
      <Divider />
      <PlainText text="查看每月业绩" textStyle={styles.link} onPress={onSeeMonthPerfomancePress} />
      <Divider size="small" />
    </>
  )
}

type RowProps = { name: string; amount: string; color?: string; isHead?: boolean }

/**
 * The head row passes no colour and so has no square. The amount takes the width that the name
 * leaves, and its text shrinks instead of wrapping.
 */
function Row({ name, amount, color, isHead = false }: RowProps) {
  return (
    <View style={styles.row}>
      {color && <View style={[styles.square, { backgroundColor: color }]} />}
      <Text style={[styles.name, isHead && styles.headText]}>{name}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, isHead && styles.headText]}>
        {amount}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingVertical: 16, paddingHorizontal: dimensions.h, fontSize: 16, color: colors.content },
  total: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title, fontVariant: ['tabular-nums'] },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 32,
    paddingHorizontal: dimensions.h,
  },
  table: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 10, height: 10, marginRight: 8 },
  name: { fontSize: 15, color: colors.content },
  amount: { flex: 1, fontSize: 15, color: colors.title, textAlign: 'right', fontVariant: ['tabular-nums'] },
  headText: { fontSize: 13, color: colors.contentLight },
  link: { color: colors.primary },
})

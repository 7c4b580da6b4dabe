/*
 * Lists a fund's full name with its code and its founding day, followed by two cells that lead to
 * the archives screen. The cells with facts have no handler; the two with an arrow call `open`
 * with a different tab each.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Cell } from '@/components/Cell'
import { Divider } from '@/components/Divider'
import type { Navigation } from '@/core/navigation'
import type { FundDetailRecord } from '@/core/requests/funds'
import { colors, dimensions } from '@/res'
import { pushToFundArchivesScreen } from '@/screens/products/archives/fundArchivesRoute'
import { SectionTitle } from './SectionTitle'

/**
 * `isSell` isn't displayed here; it is only passed on to the archives screen as `fundSaleFlag`.
 */
type ArchivesViewProps = Pick<FundDetailRecord, 'isSell' | 'fullName' | 'establishmentDate'> & {
  fundCode: string
  navigation: Navigation
}

/** The main facts of a fund, with links to its archives. */
export function ArchivesView({ fundCode, isSell, fullName, establishmentDate, navigation }: ArchivesViewProps) {
  // The cells pass '0' for the fund's profile and '1' for its announcements, as strings.
  const open = (tabType: string) => pushToFundArchivesScreen(navigation, { fundCode, tabType, fundSaleFlag: isSell })
  // One element reused between the cells, which React allows since elements are immutable.
  const line = <Divider wingHorizontal={dimensions.h} />
  return (
    <View style={styles.section}>
      <SectionTitle text="产品档案" />
      <Divider />
      <Cell title="基金全称" style={styles.tall} valueElement={<Value text={`${fullName}\n${fundCode}`} />} />
      {line}
      <Cell title="成立日期" style={styles.row} valueElement={<Value text={establishmentDate || '--'} />} />
      {line}
      <Cell
        title="基金概况"
        style={styles.row}
        valueElement={<Value text="基本信息、投资目标、理念、投资范围等信息" isHint />}
        showArrow
        onPress={() => open('0')}
      />
      {line}
      <Cell
        title="基金公告"
        style={styles.row}
        valueElement={<Value text="发行运作报告、定期报告、其他报告" isHint />}
        showArrow
        onPress={() => open('1')}
      />
    </View>
  )
}

/**
 * Hints are cut off after one line. Facts have no limit, because the full name carries a line
 * break before the code and may wrap further; its cell uses `tall`, which grows from 50, while the
 * other cells stay at 50.
 */
const Value = ({ text, isHint = false }: { text: string; isHint?: boolean }) => (
  <Text numberOfLines={isHint ? 1 : undefined} style={[styles.value, isHint && styles.hint]}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  row: { height: 50 },
  tall: { height: 'auto', minHeight: 50, paddingVertical: 12 },
  value: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: colors.content, textAlign: 'right' },
  hint: { fontSize: 13, color: colors.subtitle },
})

/*
 * Draws a table that scrolls sideways, built column by column instead of row by row. The column
 * definitions supply the heading, the width and a function that reads the cell's text from a
 * member. Rows line up across columns only because headings and cells share one fixed height.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import type { AssessmentWarningInfo, DepartmentMember } from '@/core/requests/assessment'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'

/**
 * A width fixes the column, while a minWidth lets it grow with its content but not shrink below
 * that size.
 */
type Column = { title: string; width?: number; minWidth?: number; text: (member: DepartmentMember) => Figure }

const columns: Column[] = [
  { title: '姓名', width: 80, text: ({ lcsName }) => lcsName },
  { title: '入职时间', width: 84, text: ({ ruzhiDate }) => ruzhiDate },
  { title: '岗位', text: ({ fapPosition }) => fapPosition },
  {
    title: '本月产能/目标(万)',
    minWidth: 145,
    // Missing halves become empty text, not the word undefined: 12 without a standard reads 12/.
    text: ({ lcsAllInvestAmountMonth, lcsAllInvestAmountMonthStandard }) =>
      `${lcsAllInvestAmountMonth ?? ''}/${lcsAllInvestAmountMonthStandard ?? ''}`,
  },
  { title: '属性', width: 48, text: ({ fapProperty }) => fapProperty },
]

/**
 * Passes through the same column functions as a real member, so the combined column reads --/--.
 */
const NOBODY: DepartmentMember = {
  lcsName: '--',
  ruzhiDate: '--',
  fapPosition: '--',
  lcsAllInvestAmountMonth: '--',
  lcsAllInvestAmountMonthStandard: '--',
  fapProperty: '--',
}

/** A table of the department's members. A column without a width is as wide as its longest text. */
export function BottomInfo({ detail }: { detail: AssessmentWarningInfo }) {
  // A missing list and an empty one both give a single row of dashes below the headings.
  const members = detail.lcsList?.length ? detail.lcsList : [NOBODY]
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="header" style={styles.title}>
        部门人员明细
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {columns.map(({ title, width, minWidth, text }, index) => (
          <View key={title} style={index === 0 && styles.first}>
            <View style={styles.cell}>
              <Text style={[styles.text, { width, minWidth }]}>{title}</Text>
            </View>
            {members.map((member, row) => (
              <View key={row} style={styles.cell}>
                <Text numberOfLines={1} style={[styles.text, { width, minWidth }]}>
                  {text(member)}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The gap between columns is padding inside the cell, not a margin, so the bottom borders join
 * into one unbroken line.
 */
const styles = StyleSheet.create({
  panel: { width: dimensions.sw, paddingBottom: 40 + dimensions.insetsBottom, backgroundColor: colors.white },
  title: { paddingVertical: 20, fontSize: 22, fontWeight: fontWeights.Bold, color: '#0D146A', textAlign: 'center' },
  first: { paddingLeft: dimensions.h },
  cell: {
    height: 49,
    justifyContent: 'center',
    paddingRight: 30,
    borderBottomWidth: dimensions.hair,
    borderColor: colors.line,
  },
  text: { fontSize: 15, color: '#808080', fontVariant: ['tabular-nums'] },
})

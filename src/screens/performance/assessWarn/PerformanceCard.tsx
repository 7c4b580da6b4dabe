/*
 * Shows three head-count figures in columns and, below a line, three progress rows for trading
 * volume, PAUM and monthly output. It only maps fields of the detail to labels: rates come with
 * the reply, and CompletionRow turns each one into a bar and a percentage.
 */
import { StyleSheet, View } from 'react-native'
import { Divider } from '@/components/Divider'
import type { AssessmentWarningInfo } from '@/core/requests/assessment'
import { dimensions } from '@/res'
import { FigureColumns } from '@/screens/performance/FigureColumns'
import { asPercent, shown } from '@/screens/performance/figures'
import { CompletionRow } from './CompletionRow'
import { DepartmentCard } from './DepartmentCard'

/** The size of a department and its progress towards its standards. */
export function PerforManceCard({ detail }: { detail: AssessmentWarningInfo }) {
  // Counts go through shown, but the activity rate goes through asPercent, as the completions do
  // in their rows. Each row needs its value, standard and rate from the same measure, since
  // nothing checks that they match.
  return (
    <DepartmentCard title="部门业绩一览">
      <FigureColumns
        isCentred
        labelSize={14}
        labelColor="#808080"
        style={styles.figures}
        figures={[
          { label: '部门人力', value: shown(detail.fapNumCurrent), unit: '人' },
          { label: '月活动人力', value: shown(detail.activeFapNumMonth), unit: '人' },
          { label: '活动率', value: asPercent(detail.activeFapNumMonthRate), unit: '%' },
        ]}
      />
      <Divider style={styles.line} contentStyle={styles.line} />
      <View style={styles.rows}>
        <CompletionRow
          title="考核期交易规模"
          value={detail.checkInvestAmount}
          standard={detail.currentInvestStandard}
          completion={detail.checkInvestAmountRate}
        />
        <CompletionRow
          title="考核期PAUM"
          value={detail.checkPaum}
          standard={detail.currentPaumStandard}
          completion={detail.checkPaumRate}
        />
        <CompletionRow
          title="月度产能合计"
          value={detail.allInvestAmountMonth}
          standard={detail.allInvestAmountMonthStandard}
          completion={detail.allInvestAmountMonthRate}
        />
      </View>
    </DepartmentCard>
  )
}

/**
 * The side padding of 15 in rows is counted twice in CompletionRow's track width. Changing it here
 * alone would leave the bars too wide or too narrow.
 */
const styles = StyleSheet.create({
  figures: { marginTop: 10, marginBottom: 23, marginHorizontal: 15 },
  line: { width: dimensions.cw },
  rows: { gap: 24, paddingTop: 23, paddingBottom: 24, paddingHorizontal: 15 },
})

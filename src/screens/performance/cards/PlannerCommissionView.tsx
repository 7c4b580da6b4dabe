/*
 * Shows a planner's earnings with a link to the details. The query is bound to the user who is
 * logged in, and its reply fills both the line about the assessment and the three columns. The
 * screen asks for fresh figures by changing `refreshes`.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { PlainText } from '@/components/PlainText'
import { useQueryLcsAssessPerformance } from '@/core/requests/plannerEarnings'
import { useLogin } from '@/core/store/hooks'
import { formatMoney } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { feeAmount, shown } from '../figures'

type PlannerCommissionViewProps = { refreshes: number; onDetailPress: () => void }

/** The earnings of an independent planner, and the sum still missing to pass the quarter's assessment. */
export function PlannerCommissionView({ refreshes, onDetailPress }: PlannerCommissionViewProps) {
  const { userId } = useLogin()
  // The effect below runs on mounting and whenever `refreshes` changes, and on nothing else. The
  // effect event calls the `refetch` of the latest render, so a new function there doesn't start
  // another request.
  const { data, refetch } = useQueryLcsAssessPerformance({ userId })
  // At first the query is loading already, and this waits for the same reply.
  const refresh = useEffectEvent(() => void refetch({ cancelRefetch: false }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh asks again
  useEffect(() => refresh(), [refreshes])

  // Without any reply, be it still loading or failed, the whole card is left out, its link
  // included.
  if (!data) return null
  // Two of the columns go through feeAmount, which counts a missing sum as zero; the other sums go
  // to formatMoney as they came. A quarter that is missing or the number 0 turns the label into
  // "--季度累计创收".
  return (
    <>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          独立理财师考核预警
        </Text>
        <Text style={styles.goal}>
          距离本季度达成考核还需创收：<Text style={styles.amount}>{formatMoney(data.currentQuarterEarnings)}</Text>
        </Text>
        <FigureColumns
          hasLabelsFirst
          figures={[
            { label: '上月创收', value: formatMoney(data.lastMonthEarnings) },
            {
              label: `${shown(data.quarterByLastMonth)}季度累计创收`,
              value: feeAmount(data.quarterByLastMonthEarnings),
            },
            { label: '年度累计创收', value: feeAmount(data.yearByLastMonthEarnings) },
          ]}
        />
      </View>
      <Divider />
      <PlainText text="查看详情" textStyle={styles.link} onPress={onDetailPress} />
      <Divider size="small" />
    </>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingBottom: 16, paddingHorizontal: 20 },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  goal: { marginTop: 8, marginBottom: 18, fontSize: 14, color: colors.content },
  amount: { fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  link: { color: colors.gold },
})

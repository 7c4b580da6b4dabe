/*
 * Shows last month's service fee in large type, with the totals of this year and of all time below
 * it and a link to the details. Formatting happens here, while the caller supplies the raw figures
 * and decides what the link opens.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { PlainText } from '@/components/PlainText'
import type { CommissionTotal } from '@/core/requests/performance'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'

type CommissionViewProps = { commission: CommissionTotal | null; onSeeDetailPress: () => void }

/** The advisor's service fees. */
export function CommissionView({ commission, onSeeDetailPress }: CommissionViewProps) {
  // Without figures the whole block is left out, link and dividers included.
  if (!commission) return null
  // The field curMonthCommission is shown under the label for last month, 上月服务费, and the variable
  // is named after that label.
  const lastMonth = formatMoney(commission.curMonthCommission)
  return (
    <>
      <View style={styles.card}>
        <Text style={styles.label}>上月服务费</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.lastMonth}>
          {lastMonth}
        </Text>
        <FigureColumns
          hasLabelsFirst
          style={styles.totals}
          figures={[
            { label: '本年服务费', value: formatMoney(commission.curYearCommission) },
            { label: '累计服务费', value: formatMoney(commission.leijiCommission) },
          ]}
        />
      </View>
      <Divider />
      <PlainText text="查看详情" textStyle={styles.link} onPress={onSeeDetailPress} />
      <Divider size="small" />
    </>
  )
}

/**
 * The large amount shrinks to fit one line, while its line height of 48 is set for the full size.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: dimensions.h },
  label: { fontSize: 15, color: colors.content },
  lastMonth: {
    fontSize: 36,
    marginTop: 4,
    lineHeight: 48,
    fontWeight: fontWeights.Bold,
    color: colors.primary,
    fontVariant: ['tabular-nums'],
  },
  totals: { paddingVertical: 20 },
  link: { color: colors.primary },
})

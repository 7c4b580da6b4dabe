/*
 * Shows a month's paid and owed fees next to each other, in one of two looks that the title
 * selects. Both looks share the same pair of figures, built once before the choice, so that labels
 * and order can't drift apart.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'

type MonthAmountsProps = { realCommission: number; receiveCommission: number; title?: string }

/** The fees that a month has paid and those that it owes. Without a title they are golden, on a grey band. */
export function MonthAmounts({ realCommission, receiveCommission, title }: MonthAmountsProps) {
  // Callers may spread all route params into this component; only the two amounts and the title
  // are read.
  const figures = (
    <FigureColumns
      hasLabelsFirst
      isCentred
      valueColor={title ? colors.title : colors.gold}
      figures={[
        { label: '本月实收服务费', value: formatMoney(realCommission) },
        { label: '本月应收服务费', value: formatMoney(receiveCommission) },
      ]}
    />
  )
  // The plain band ends without a divider, since its grey background already sets it off from what
  // follows.
  if (!title) return <View style={[styles.block, styles.band]}>{figures}</View>
  return (
    <>
      <View style={styles.block}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {figures}
      </View>
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  block: { paddingVertical: 20, paddingHorizontal: dimensions.h },
  band: { backgroundColor: '#F7F7F7' },
  title: {
    marginBottom: 16,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    textAlign: 'center',
  },
})

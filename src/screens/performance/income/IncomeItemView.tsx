/*
 * Draws one month of the income list as one of three cards, chosen by faceOf. A month that is
 * still being updated has no amounts and can't be pressed. An early month shows its total and its
 * fees by kind of business, and the whole card opens the detail. A later month shows owed and paid
 * amounts side by side, and only its link opens the detail. The caller decides in onPress where a
 * press leads.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useUserPermission } from '@/components/useUserPermission'
import type { CommissionMonthItem } from '@/core/requests/income'
import { PerCodes } from '@/core/session/permissions'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { FigureColumns } from '../FigureColumns'
import { monthName } from '../figures'
import { businessFees, faceOf } from './incomeMonths'

type IncomeItemViewProps = { incomItem: CommissionMonthItem; onPress: () => void }

/** A month in the list of service fees. Its look depends on the rules that applied then. */
export function IncomeItemView({ incomItem, onPress }: IncomeItemViewProps) {
  const month = monthName(incomItem.comminssionDate)
  // The cases cover the whole MonthFace union, so there is no default. A face added there needs a
  // case here, or its months would draw nothing.
  switch (faceOf(incomItem)) {
    case 'updating':
      return (
        <>
          <View style={styles.card}>
            <Text style={styles.title}>
              {month}总服务费收入 <Text style={styles.updating}>更新中</Text>
            </Text>
            <Text style={styles.due}>将于每月15日前更新完成</Text>
          </View>
          <Divider />
        </>
      )
    case 'early':
      return <EarlyMonth {...{ month, incomItem, onPress }} />
    case 'receivables':
      return (
        <>
          <View style={styles.card}>
            <View style={styles.head}>
              <Text style={styles.title}>{month}服务费</Text>
              <KQTouchableOpacity activeOpacity={0.6} hitSlop={LINK_AREA} onPress={onPress}>
                <Text style={styles.link}>查看详情</Text>
              </KQTouchableOpacity>
            </View>
            <FigureColumns
              {...columns}
              figures={[
                { label: '应收金额', value: formatMoney(incomItem.receiveCommission) },
                { label: '实收金额', value: formatMoney(incomItem.realCommission) },
              ]}
            />
          </View>
          <Divider />
        </>
      )
  }
}

/**
 * A component of its own because it calls hooks: the permissions are read only for early months,
 * and hooks may not be called inside one branch of the switch above.
 */
function EarlyMonth({ month, incomItem, onPress }: IncomeItemViewProps & { month: string }) {
  const hasKqt = useUserPermission({ perCode: PerCodes.KQTFWF }).visible
  const hasJjs = useUserPermission({ perCode: PerCodes.JJSFWF }).visible
  const fees = businessFees(incomItem, { hasKqt, hasJjs }).map(({ label, amount }) => ({
    label,
    value: formatMoney(amount),
  }))
  // Two kinds of fees are shown to everyone, so the first two entries exist whatever the
  // permissions are, which is what the assertions below rely on. With both rights there are four
  // fees in two rows of two; with one right the second row holds a single fee; with none it is
  // left out.
  const [first, second, ...others] = fees
  return (
    <>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.card} onPress={onPress}>
        <View style={styles.head}>
          <Text style={styles.title}>
            {month}总服务费收入 {formatMoney(incomItem.monthIncome)}
          </Text>
          <Text style={styles.link}>查看详情</Text>
        </View>
        <FigureColumns {...columns} figures={[first!, second!]} />
        {others.length > 0 && <FigureColumns {...columns} figures={others} style={styles.more} />}
      </KQTouchableOpacity>
      <Divider />
    </>
  )
}

/**
 * Widens the touch area of the small link by 20 on each side without moving the layout.
 */
const LINK_AREA = { top: 20, left: 20, bottom: 20, right: 20 }
const columns = { hasLabelsFirst: true, valueSize: 17 }

const styles = StyleSheet.create({
  card: { paddingVertical: 16, paddingHorizontal: dimensions.h },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 12 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title },
  link: { flexShrink: 0, marginLeft: 8, fontSize: 13, color: colors.primary },
  updating: { color: colors.primaryBlue },
  due: { marginTop: 8, fontSize: 13, color: '#E94543' },
  more: { marginTop: 12 },
})

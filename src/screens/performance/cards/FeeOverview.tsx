/*
 * Lays out a card with two fee amounts side by side, under a title with a link to the details.
 * FapCommissionView and WorkRoomFree load the amounts and differ only in the link's text and
 * colour.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { Figure } from '@/platform/money'
import { FigureColumns } from '../FigureColumns'
import { feeAmount } from '../figures'
import { CardHead } from './CardHead'

type FeeOverviewProps = {
  lastMonth: Figure
  thisYear: Figure
  /**
   * From here on the fields reach CardHead through the rest object `link`. A new field that isn't
   * destructured by name goes there too.
   */
  detail: string
  detailColor?: string
  onPress: () => void
}

/** The service fees of last month and this year, before tax. */
export function FeeOverview({ lastMonth, thisYear, ...link }: FeeOverviewProps) {
  return (
    <>
      <View style={styles.card}>
        <CardHead title="服务费" {...link} />
        <FigureColumns
          hasLabelsFirst
          labelSize={14}
          figures={[
            { label: '上月费用', value: feeAmount(lastMonth) },
            { label: '本年费用', value: feeAmount(thisYear) },
          ]}
        />
        <Text style={styles.note}>注：以上金额均为税前金额</Text>
      </View>
      <Divider size="small" />
    </>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingBottom: 24 },
  note: { marginTop: 12, fontSize: 13, color: '#B2B2B3' },
})

/*
 * Draws one row of a fund list: the name above the code on the left, then two figures. Their text
 * and the colour of the rate come from fundFigures, which picks the fields by the fund's type, the
 * tab and the order type. The exported widths fix the middle and right columns and the names take
 * the remaining space, so the titles in SortHeader stay above their figures as long as both use
 * the same widths. A press hands the whole fund back to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { FundListItem } from '@/core/requests/productLists'
import { colors, dimensions } from '@/res'
import { type FundTab, fundFigures } from './fundTabs'

/** The middle and the right column, also used by the header of the list. */
export const columns = StyleSheet.create({
  value: { width: 80, textAlign: 'center' },
  rate: { width: 100, textAlign: 'right' },
})

type FundRowProps = { fund: FundListItem; tab: FundTab; orderType: number; onPress: (fund: FundListItem) => void }

export function FundRow({ fund, tab, orderType, onPress }: FundRowProps) {
  // The colour goes to the rate alone and has to come last in its style array, or the title colour
  // of styles.figure would win.
  const { value, rate, color } = fundFigures(fund, tab, orderType)
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => onPress(fund)}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {fund.fundName}
        </Text>
        <Text style={styles.code}>{fund.fundCode}</Text>
      </View>
      <Text style={[styles.figure, columns.value]}>{value}</Text>
      <Text style={[styles.figure, columns.rate, { color }]}>{rate}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginLeft: dimensions.h,
    paddingRight: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  names: { flex: 1, gap: 3 },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  code: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.content },
  figure: { fontSize: 13, fontVariant: ['tabular-nums'], color: colors.title },
})

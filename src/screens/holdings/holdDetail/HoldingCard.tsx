/*
 * Draws holdings as shadowed cards instead of plain rows. KqtItem and JiItem only map the fields
 * of their kind to labelled cells and choose the number of columns; HoldingCard does the whole
 * layout, so both look alike. Values must arrive ready to show: the two items format money
 * themselves and pass dates and the rest on as they come.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { ShadowView } from '@/components/ShadowView'
import type { CustomerHoldingRow } from '@/core/requests/holdings'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'

/**
 * The type parameter is the kind's server code, which selects the fields that fund may have.
 */
type CardProps<Type extends '1' | '9'> = { fund: CustomerHoldingRow<Type>; style?: StyleProp<ViewStyle> }

/** A product with a fixed end, an expected income and coupons. */
export const KqtItem = ({ fund, style }: CardProps<'1'>) => (
  <HoldingCard
    name={fund.productName}
    style={style}
    columns={3}
    cells={[
      ['投资金额(元)', formatMoney(fund.investAmount)],
      ['预期收益(元)', formatMoney(fund.expectIncome)],
      ['卡券使用', fund.cardAmount],
      ['投资时间', fund.investTime],
      ['到期时间', fund.endDate],
      ['清算时间', fund.clearDate],
    ]}
  />
)

/** A product of the exchange platform. */
export const JiItem = ({ fund, style }: CardProps<'9'>) => (
  <HoldingCard
    name={fund.fundName}
    state="持有中"
    style={style}
    columns={2}
    cells={[
      ['投资金额(元)', formatMoney(fund.investAmount)],
      ['投资日', fund.investDate],
      ['到期日', fund.endDate],
      ['起息日', fund.beginDate],
    ]}
  />
)

type HoldingCardProps = {
  name: Figure
  state?: string
  /**
   * Sets the share of the width that each cell takes: six cells in 3 columns, or four in 2, both
   * fill two lines.
   */
  columns: 2 | 3
  /**
   * Labels serve as React keys, so they must differ within a card.
   */
  cells: [label: string, value: Figure][]
  style?: StyleProp<ViewStyle>
}

/**
 * The caller's style is applied last and wins over the card's own margins.
 */
function HoldingCard({ name, state, columns, cells, style }: HoldingCardProps) {
  return (
    <ShadowView style={[styles.card, style]}>
      <View style={styles.title}>
        <Text style={styles.name}>{name}</Text>
        {state !== undefined && <Text style={styles.state}>{state}</Text>}
      </View>
      <View style={styles.cells}>
        {cells.map(([label, value]) => (
          <View key={label} style={{ width: `${100 / columns}%` }}>
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </ShadowView>
  )
}

/**
 * The cells have a gap between lines only. A gap between columns would push the widths, a third
 * each for three, past 100% and wrap the last cell.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: dimensions.h, paddingHorizontal: 16, borderRadius: 12 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 14,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  state: { flexShrink: 0, marginLeft: 12, fontSize: 13, color: colors.primary },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, paddingVertical: 14 },
  label: { fontSize: 12, color: colors.contentLight },
  value: {
    marginTop: 4,
    fontSize: 15,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
})

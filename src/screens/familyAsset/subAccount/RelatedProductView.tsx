/*
 * Renders one touchable row of the product list: name and code, a value and a percentage, in the
 * widths that the column titles also use. `isCash` selects which pair of the product's figures is
 * shown, and a touch hands the product to `openProduct`.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { toFixedDecimals } from '@/platform/formatters'
import { colors } from '@/res'
import { PercentFigure } from '../PercentFigure'
import { openProduct } from '../recommended/products'
import { columns } from './columns'

type RelatedProductViewProps = { isCash: boolean; product: RecommendedProduct; navigation: Navigation }

/** Cash products show their yield, all others their price and yearly return. */
export function RelatedProductView({ isCash, product, navigation }: RelatedProductViewProps) {
  // An empty `fundType` marks a product without a code line; its name may then take two lines in
  // place of one.
  const { productName, productCode, fundType } = product
  // The third entry is the decimals of the percentage only: four for cash, two otherwise. The
  // value in the middle column is formatted with four in both cases.
  const [value, profit, decimals] = isCash
    ? [product.dailyProfit, product.moneyFundSevenDayAnnualProfit, 4]
    : [product.navValue, product.productProfitValue, 2]
  const [nameColumn, valueColumn, profitColumn] = columns
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => openProduct(navigation, product)}>
      <View style={nameColumn}>
        <Text numberOfLines={fundType ? 1 : 2} style={styles.name}>
          {productName}
        </Text>
        {fundType !== '' && <Text style={styles.code}>{productCode}</Text>}
      </View>
      <Text style={[styles.value, valueColumn]}>{toFixedDecimals(value, 4)}</Text>
      <PercentFigure value={profit} decimals={decimals} size={15} unitSize={12} style={profitColumn} />
    </KQTouchableOpacity>
  )
}

/**
 * The fixed height of 59 has room for a two-line name (2 * 19) or for one line with the code
 * below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 59, paddingHorizontal: 14 },
  name: { fontSize: 14, lineHeight: 19, color: colors.title },
  code: { marginTop: 2, fontSize: 12, color: colors.subtitle },
  value: { fontSize: 15, fontVariant: ['tabular-nums'], color: colors.title },
})

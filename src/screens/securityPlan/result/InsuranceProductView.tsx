import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { colors, fontWeights } from '@/res'
import {
  type InsuranceChangeProductParams,
  pushToInsuranceChangeProductScreen,
} from '../changeProduct/changeProductRoute'
import { ProductFacts } from '../ProductFacts'
import { productTitle, pushToInsuranceDetail } from '../productPage'

/** A product that the plan proposes. */
export function InsuranceProductView(props: InsuranceChangeProductParams) {
  const { product } = props
  const navigation = useNavigation<Navigation>()
  return (
    <View style={styles.card}>
      <KQTouchableOpacity
        activeOpacity={0.7}
        style={styles.product}
        onPress={() => pushToInsuranceDetail(navigation, product)}
      >
        <Text numberOfLines={2} style={styles.title}>
          {productTitle(product)}
        </Text>
        <ProductFacts product={product} />
      </KQTouchableOpacity>
      <KQTouchableOpacity
        activeOpacity={0.7}
        style={styles.change}
        onPress={() => pushToInsuranceChangeProductScreen(navigation, props)}
      >
        <Text style={styles.changeText}>换产品</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 15, borderWidth: 1, borderColor: colors.line, borderRadius: 10 },
  product: { gap: 12, padding: 14 },
  // Leaves room for the button beside it.
  title: {
    paddingRight: 72,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  change: {
    position: 'absolute',
    top: 12,
    right: 12,
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.primaryBlue,
    borderRadius: 13,
  },
  changeText: { fontSize: 12, color: colors.primaryBlue },
})

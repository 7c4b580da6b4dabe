/*
 * Draws one part of the account with its expected return and planned time, and below that products
 * to start with. A press on the head opens the sub-account screen for the theme, and a press on a
 * product opens the product itself. The category decides the panel: cash gets CashProductPanel,
 * which runs its own query, and every other code gets FundProductPanel, which leaves the choice of
 * products to RecommendedPair. Both panels draw a ProductCard and track the press on it.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { Navigation } from '@/core/navigation'
import { useQueryFundTillNetValueList } from '@/core/requests/cofferly'
import { type FamilyAssetTheme, ProductShelfCode } from '@/core/requests/familyAssetThemes'
import type { RecommendedProduct } from '@/core/requests/recommendedProducts'
import { trackAssetDiagnosis } from '@/platform/trackers'
import { colors, fontWeights, images } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { getProductRecommendList } from '@/screens/products/products/seriesPanels'
import { lookOf } from '../accounts'
import { ProductCard } from '../recommended/ProductCard'
import { openProduct } from '../recommended/products'
import { RecommendedPair } from '../recommended/RecommendedPair'
import { pushToFamilyAssetSubAccountScreen } from '../subAccount/familyAssetSubAccountRoute'

/** One part of a family account with one or two products to start with. */
export function RecommendProductCard({ item }: { item: FamilyAssetTheme }) {
  const navigation = useNavigation<Navigation>()
  const { categoryCode, title, subtitle, expectedReturn, planTime } = item
  // The first two entries are the ends of the range, so [3, 5] is shown as "3%~5%". An empty array
  // leaves lowest undefined, and the card shows "--" instead.
  const [lowest, highest] = expectedReturn
  // One element serves both ends of the range, which keeps the two smaller percent signs alike.
  const percent = <Text style={styles.percent}>%</Text>
  // The head and the product panel are siblings, so a press on a product doesn't also open the
  // sub-account.
  return (
    <LinearGradient colors={[lookOf(categoryCode).recommendation, colors.white]} style={styles.card}>
      <KQTouchableOpacity
        activeOpacity={0.6}
        style={styles.head}
        onPress={() => pushToFamilyAssetSubAccountScreen(navigation, { accountTheme: item })}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
          <View style={styles.facts}>
            <View style={styles.fact}>
              <Text style={styles.profit}>
                {lowest === undefined ? (
                  '--'
                ) : (
                  <>
                    {lowest}
                    {percent}~{highest}
                    {percent}
                  </>
                )}
              </Text>
              <Text style={styles.caption}>期望年化收益率</Text>
            </View>
            <View style={styles.fact}>
              <Text style={styles.time}>{planTime}</Text>
              <Text style={styles.caption}>计划投资时长</Text>
            </View>
          </View>
        </View>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </KQTouchableOpacity>
      {categoryCode === ProductShelfCode.JTJR_LHQY ? (
        <CashProductPanel />
      ) : (
        <FundProductPanel categoryCode={categoryCode} />
      )}
    </LinearGradient>
  )
}

/**
 * An extra to the card above it: if the request fails the panel draws nothing, and the head can
 * still be read and pressed.
 */
function CashProductPanel() {
  const navigation = useNavigation<Navigation>()
  const products = useQueryFundTillNetValueList()
  // The code comes in as an argument because firstData is known only inside renderContent.
  const open = (fundCode: string) => {
    pushToSingleFundDetailScreen(navigation, { fundCode })
    trackAssetDiagnosis({ module: '灵活取用', place_name: '产品卡片', desc: 'Cofferly' })
  }
  // A result without firstData passes through the && and draws no product. The yield is asked for
  // with 4 decimals.
  return (
    <QueryResultView
      result={products}
      renderErrorView={() => null}
      renderContent={({ firstData }) =>
        firstData && (
          <ProductCard
            name="Cofferly"
            profit={firstData.moneyFundSevenDayAnnualProfit}
            decimals={4}
            isPlain
            caption="七日年化收益率"
            sellingPoints={['零手续费', '日日计息']}
            isGolden
            onPress={() => open(firstData.fundCode)}
          />
        )
      }
    />
  )
}

/**
 * Serves steady growth, returns and any category the app doesn't know. The category is passed on
 * as the region that RecommendedPair works with.
 */
function FundProductPanel({ categoryCode }: { categoryCode: ProductShelfCode }) {
  const navigation = useNavigation<Navigation>()
  const open = (product: RecommendedProduct) => {
    const { productCode, groupType } = product
    // Any category but steady growth is tracked under the module for returns. The productCode goes
    // into just one of the two code fields: a product with a groupType reports it as group_code,
    // one without as fund_code.
    trackAssetDiagnosis({
      module: categoryCode === ProductShelfCode.JTJR_WJZZ ? '稳健增值' : '追求收益',
      place_name: '产品卡片',
      fund_code: groupType ? '' : productCode,
      group_code: groupType ? productCode : '',
    })
    // The whole product is handed over, not just its code, so openProduct has the groupType at
    // hand too.
    openProduct(navigation, product)
  }
  return (
    <RecommendedPair
      region={categoryCode}
      renderProduct={(product) => (
        <ProductCard
          name={product.productName}
          profit={product.productProfitValue}
          isPlain
          caption={product.productProfitType}
          sellingPoints={getProductRecommendList(product.recommendExtension)}
          isGolden
          onPress={() => open(product)}
        />
      )}
    />
  )
}

/**
 * The two facts are aligned at the bottom, so their captions stay level although the figures above
 * them differ in size.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 18, paddingHorizontal: 16, borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  texts: { flex: 1 },
  title: { fontSize: 18, fontWeight: fontWeights.Semibold, color: colors.title },
  subtitle: { marginTop: 4, fontSize: 13, color: colors.contentLight },
  facts: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 14 },
  fact: { flex: 1, rowGap: 4 },
  profit: { fontSize: 22, fontWeight: fontWeights.Semibold, fontVariant: ['tabular-nums'], color: '#FF7908' },
  percent: { fontSize: 14 },
  time: { fontSize: 18, lineHeight: 26, color: colors.title },
  caption: { fontSize: 12, color: colors.contentLight },
  arrow: { width: 14, height: 14, tintColor: colors.grey },
})

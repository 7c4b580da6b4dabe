/*
 * Lists the products that could take the place of one in a member's plan and hands the chosen one
 * back to the caller. The route params describe the old product and the member, and the request is
 * made from them. Its answer fills the list, and pulling down asks again. Tapping an offer's facts
 * opens its page, whereas the button below them makes the choice. Nothing is saved here, so
 * carrying out the change is up to onSelectProduct.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestChangeProductList } from '@/core/requests/insurance'
import type { InsuranceProductOffer } from '@/core/requests/securityPlan'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights } from '@/res'
import { ProductFacts } from '../ProductFacts'
import { productTitle, pushToInsuranceDetail } from '../productPage'
import { INSURANCE_CHANGE_PRODUCT, type InsuranceChangeProductParams } from './changeProductRoute'

/** The products that could replace a proposed one. */
function InsuranceChangeProductScreen({ navigation, route }: ScreenProps<InsuranceChangeProductParams>) {
  // The old product is renamed so that it can't be mixed up with the offers, which are called
  // product below.
  const { product: replaced, programme, onSelectProduct } = route.params
  const { type, data, load, refresh } = useLoad(() => requestOthers(route.params))
  // Pulling down runs refresh, while load serves the retry after an error.
  const pull = useOnRefresh(refresh)
  // The screen closes before the callback runs, so the caller goes on with the list already
  // dismissed. The new product is paired with the planProgrammeId of the replaced one, because
  // that id names the place in the plan and not the offer.
  const choose = (product: InsuranceProductOffer) => {
    closeScreen(navigation)
    onSelectProduct({ product, memberId: programme.memberId, planProgrammeId: replaced.planProgrammeId })
  }
  // A loaded but empty list shows the empty state; as long as there is no data, the type from
  // useLoad decides. The index in the keys keeps offers apart that share both id and name.
  return (
    <Scaffold titleBar={{ title: '产品列表', bottomLine: true }} style={styles.ground}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        <ScrollView
          refreshControl={<KQRefreshControl refreshing={pull.refreshing} onRefresh={() => void pull.onRefresh()} />}
          contentContainerStyle={styles.list}
        >
          {data?.map((product, index) => (
            <ProductItem
              key={`${product.productId}_${product.productName}_${index}`}
              product={product}
              onPress={() => pushToInsuranceDetail(navigation, product)}
              onChoose={() => choose(product)}
            />
          ))}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

function requestOthers({
  customerId,
  insurancePlanId,
  programme,
  product,
  assureAmount,
}: InsuranceChangeProductParams) {
  // These three describe the product being replaced, not a wish for a certain new one; the
  // personal data come from the member.
  const { productType, productId, programmeId } = product
  const { memberId, memberSex, memberAge, memberType, socialInsurance } = programme
  // A missing or empty answer about social insurance is sent as '0', the value the questions use
  // for having none. The amount travels as text, so 500000 becomes '500000'.
  return requestChangeProductList({
    customerId,
    insurancePlanId,
    productType,
    productId,
    programmeId,
    memberId,
    memberSex,
    memberAge,
    memberType,
    socialInsurance: socialInsurance || '0',
    assureAmount: String(assureAmount),
  })
}

type ProductItemProps = { product: InsuranceProductOffer; onPress: () => void; onChoose: () => void }

/**
 * The two touch areas are siblings and not nested, so a tap on the button chooses the product
 * without also opening its page.
 */
const ProductItem = ({ product, onPress, onChoose }: ProductItemProps) => (
  <View style={styles.card}>
    <KQTouchableOpacity activeOpacity={0.7} onPress={onPress}>
      <Text style={styles.title}>{productTitle(product)}</Text>
      <View style={styles.facts}>
        <ProductFacts product={product} />
      </View>
    </KQTouchableOpacity>
    <KQTouchableOpacity activeOpacity={0.6} style={styles.choose} onPress={onChoose}>
      <Text style={styles.chooseText}>选择此产品</Text>
    </KQTouchableOpacity>
  </View>
)

/**
 * Spread into both the facts and the button, so that the same hairline separates the card's three
 * parts.
 */
const LINE = { borderTopWidth: dimensions.hair, borderTopColor: colors.line }

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  list: { gap: 12, paddingVertical: 12, paddingHorizontal: dimensions.h },
  card: { borderRadius: 12, backgroundColor: colors.white },
  title: {
    paddingVertical: 14,
    paddingHorizontal: 16,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  facts: { ...LINE, marginHorizontal: 16, paddingVertical: 14 },
  choose: { ...LINE, height: 48, justifyContent: 'center', alignItems: 'center' },
  chooseText: { fontSize: 16, color: colors.primaryBlue },
})

export const STACK_CONFIG = { name: INSURANCE_CHANGE_PRODUCT, component: InsuranceChangeProductScreen }

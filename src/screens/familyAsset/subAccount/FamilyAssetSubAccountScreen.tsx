/*
 * Shows the paragraphs of an account theme, then a header and a list of the products fetched for
 * the theme's category. The theme arrives whole in the route's parameters; its category code
 * selects the products and also decides between the cash layout and the general one.
 * QueryResultView calls `productList` with the fetched groups and funds, and the paragraphs stand
 * outside it, so they don't depend on the request.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { ScreenProps } from '@/core/navigation'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { type RecommendedProducts, useQueryRecommendCategory } from '@/core/requests/recommendedProducts'
import { colors, dimensions } from '@/res'
import { ThemePage } from '../header/ThemePage'
import { FAMILY_ASSET_SUB_ACCOUNT, type FamilyAssetSubAccountParams } from './familyAssetSubAccountRoute'
import { RelatedGroupHeader, RelatedTillHeader } from './RelatedHeaders'
import { RelatedProductView } from './RelatedProductView'

/** The purpose of one part of a family account, and the products recommended for it. */
function FamilyAssetSubAccountScreen({ route, navigation }: ScreenProps<FamilyAssetSubAccountParams>) {
  const { accountTheme } = route.params
  const { categoryCode, content } = accountTheme
  const products = useQueryRecommendCategory({ invokeRegion: categoryCode })

  const productList = ({ groups, funds }: RecommendedProducts) => {
    const isCash = categoryCode === ProductShelfCode.JTJR_LHQY
    // The header shows the first portfolio, except for cash, whose header has a product of its own.
    const [featured, ...others] = groups
    // With groups A and B and fund F, cash lists A, B, F; other categories feature A in the header
    // and list B, F. Without groups `featured` is undefined, which RelatedGroupHeader accepts, and
    // the funds alone remain.
    const rows = [...(isCash ? groups : others), ...funds]
    // The index in the key keeps rows distinct when a product code occurs twice.
    return (
      <View style={styles.list}>
        {isCash ? <RelatedTillHeader /> : <RelatedGroupHeader groupItem={featured} />}
        {rows.map((product, index) => (
          <View key={`${product.productCode}${index}`}>
            <RelatedProductView isCash={isCash} product={product} navigation={navigation} />
            <Divider wingHorizontal={14} />
          </View>
        ))}
      </View>
    )
  }
  // Paragraphs are keyed by their own text, so two equal ones in a theme would clash.
  return (
    <ThemePage theme={accountTheme}>
      <View style={styles.texts}>
        {content.map((paragraph) => (
          <Text key={paragraph} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </View>
      <QueryResultView result={products} errorStyle={styles.error} renderContent={productList} />
    </ThemePage>
  )
}

const styles = StyleSheet.create({
  texts: { paddingTop: 20, paddingHorizontal: 14, paddingBottom: 16, rowGap: 12 },
  paragraph: { fontSize: 13, lineHeight: 20, textAlign: 'justify', color: colors.content },
  list: { width: dimensions.sw, backgroundColor: colors.white },
  error: { height: 280 },
})

export const STACK_CONFIG = { name: FAMILY_ASSET_SUB_ACCOUNT, component: FamilyAssetSubAccountScreen }

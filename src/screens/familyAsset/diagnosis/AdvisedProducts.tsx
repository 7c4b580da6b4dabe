import { useNavigation } from '@react-navigation/native'
import type { Navigation } from '@/core/navigation'
import { getProductRecommendList } from '@/screens/products/products/seriesPanels'
import { ProductCard } from '../recommended/ProductCard'
import { openProduct, profitCaption } from '../recommended/products'
import { RecommendedPair } from '../recommended/RecommendedPair'

/** Products that bring the account into balance. */
export function AdvisedProducts(props: { region: string; position: number }) {
  const navigation = useNavigation<Navigation>()
  return (
    <RecommendedPair
      {...props}
      renderProduct={(product) => (
        <ProductCard
          name={product.productName}
          profit={product.productProfitValue}
          caption={profitCaption(product)}
          sellingPoints={getProductRecommendList(product.recommendExtension).slice(0, 2)}
          onPress={() => openProduct(navigation, product)}
        />
      )}
    />
  )
}

import { StyleSheet } from 'react-native'
import { KQCard } from '@/components/KQCard'
import type { Navigation } from '@/core/navigation'
import type { FreedomProgrammeItem } from '@/core/requests/wealth'
import { openPrivateFund, openProductPage } from '../result/openProduct'
import { ProductProgramme } from '../result/ProductProgramme'
import { FUND_READING, Interpretation } from '../result/ProductSection'

type FreedomPlanProductViewProps = { navigation: Navigation; programmes: FreedomProgrammeItem[] }

/** The products that a plan recommends, each a programme by itself. */
export function FreedomPlanProductView({ navigation, programmes }: FreedomPlanProductViewProps) {
  const open = (product: FreedomProgrammeItem) =>
    (product.productType === PRIVATE ? openPrivateFund : openProductPage)(navigation, product)
  return (
    <KQCard style={styles.card}>
      <Interpretation>{FUND_READING}</Interpretation>
      {programmes.map((product, place) => (
        <ProductProgramme
          key={place}
          place={place}
          name={product.productName}
          investStart={product.investStart}
          proportion={product.productRatto}
          onPress={() => open(product)}
        />
      ))}
    </KQCard>
  )
}

const PRIVATE = 3

const styles = StyleSheet.create({ card: { overflow: 'hidden' } })

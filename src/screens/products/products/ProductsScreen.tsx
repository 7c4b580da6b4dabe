/*
 * Shows the shared product page as a screen of its own, with the title bar's default back button
 * and no room kept for a main tab bar.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { ProductContent } from './ProductContent'
import { PRODUCTS } from './productsRoute'

const GROUND = '#F8F8F8'

function ProductsScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '产品库', style: { backgroundColor: GROUND } }}>
      <ProductContent navigation={navigation} isManTab={false} />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: PRODUCTS, component: ProductsScreen }

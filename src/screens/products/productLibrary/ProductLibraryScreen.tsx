/*
 * Shows the shared product page under a fixed title bar without a back button. isManTab is set, so
 * the page leaves room at its end for the main screen's tab bar.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors } from '@/res'
import { ProductContent } from '../products/ProductContent'

const GROUND = '#F8F8F8'

/** The products, as a tab of the main screen. */
function ProductLibraryScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold
      titleBar={{
        title: '产品库',
        titleColor: colors.title,
        hideBackButton: true,
        style: { backgroundColor: GROUND },
      }}
    >
      <ProductContent navigation={navigation} isManTab />
    </Scaffold>
  )
}

export const TAG = 'ProductLibrary'
export const STACK_CONFIG = { name: TAG, component: ProductLibraryScreen }

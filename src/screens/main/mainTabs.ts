import type { ImageSourcePropType } from 'react-native'
import type { StackConfig } from '@/core/navigation'
import { images } from '@/res'
import { STACK_CONFIG as CUSTOMER } from '../customers/friends/CustomerScreen'
import { STACK_CONFIG as HOME } from '../home/home/HomeScreen'
import { STACK_CONFIG as MINE } from '../mine/mine/MineScreen'
import { STACK_CONFIG as PRODUCT_LIBRARY } from '../products/productLibrary/ProductLibraryScreen'

type MainTab = StackConfig & {
  tabBarLabel: string
  normalIcon: ImageSourcePropType
  selectIcon: ImageSourcePropType
}

export const MAIN_TAB_CONFIGS: MainTab[] = [
  { ...HOME, tabBarLabel: '首页', normalIcon: images.icHomeNormal, selectIcon: images.icHomeSelected },
  { ...CUSTOMER, tabBarLabel: '好友', normalIcon: images.icCustomerNormal, selectIcon: images.icCustomerSelected },
  {
    ...PRODUCT_LIBRARY,
    tabBarLabel: '产品',
    normalIcon: images.icProductNormal,
    selectIcon: images.icProductSelected,
  },
  { ...MINE, tabBarLabel: '我的', normalIcon: images.icMeNormal, selectIcon: images.icMeSelected },
]

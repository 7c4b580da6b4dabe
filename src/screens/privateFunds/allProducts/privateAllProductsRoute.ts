import { pushTo } from '@/core/navigation'
import type { PrivateCategory } from '@/core/requests/privateProducts'

export const PRIVATE_ALL_PRODUCTS = 'PrivateAllProducts'

export type PrivateAllProductsParams = {
  rootCategoryId: string
  /** null for all products below the root. */
  currentCategoryId: string | null
  /** The roots with their categories, as the shelf has loaded them. */
  categoryList: PrivateCategory[]
}

export const pushToPrivateAllProductsScreen = pushTo<PrivateAllProductsParams>(PRIVATE_ALL_PRODUCTS)

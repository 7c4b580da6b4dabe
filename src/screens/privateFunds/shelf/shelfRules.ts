import { sortBy } from 'es-toolkit/array/sortBy'
import type { PrivateCategory, PrivateShelfProduct } from '@/core/requests/privateProducts'

export type ShelfSection = { category: PrivateCategory; data: PrivateShelfProduct[] }

/** What the shelf needs of the catalogue: categories by strategy for its entries, by risk for its lists. */
export const rootOf = (categories: PrivateCategory[], code: 'RISK_STRATEGY' | 'INVESTMENT_STRATEGY') =>
  categories.find(({ categoryCode }) => categoryCode === code)

/** The strategies in their own order; all products are offered in the same one. */
export const inOrder = (categories: PrivateCategory[]) =>
  categories.map((root) =>
    root.categoryCode === 'INVESTMENT_STRATEGY'
      ? {
          ...root,
          childCategoryList: sortBy(root.childCategoryList, ['categoryOrder']),
        }
      : root,
  )

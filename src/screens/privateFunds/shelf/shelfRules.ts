import { sortBy } from 'es-toolkit/array/sortBy'
import type { PrivateCategory, PrivateShelfProduct } from '@/core/requests/privateProducts'

export type ShelfSection = { category: PrivateCategory; data: PrivateShelfProduct[] }

/** The links of the shelf come from the categories by strategy, its lists from those by risk. */
export const rootOf = (categories: PrivateCategory[], code: 'RISK_STRATEGY' | 'INVESTMENT_STRATEGY') =>
  categories.find(({ categoryCode }) => categoryCode === code)

/** Sorts the strategies by the order that the server gives them, here and on the screen of all products. */
export const inOrder = (categories: PrivateCategory[]) =>
  categories.map((root) =>
    root.categoryCode === 'INVESTMENT_STRATEGY'
      ? {
          ...root,
          childCategoryList: sortBy(root.childCategoryList, ['categoryOrder']),
        }
      : root,
  )

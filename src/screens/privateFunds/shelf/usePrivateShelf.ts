/*
 * Loads the shelf in two steps, first the top list and the categories, then the products of each
 * risk category. The articles and the count of unfinished reservations load beside it, so the
 * screen's state in `type` depends on the shelf alone.
 */
import { useRef } from 'react'
import {
  type PrivateCategory,
  requestPrivateCategoryList,
  requestPrivateCategoryProducts,
  requestPrivateSelectedList,
  requestReservelInProcess,
} from '@/core/requests/privateProducts'
import { requestWikiRecommendArticle } from '@/core/requests/wiki'
import { useLogin } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { useVisit } from '@/platform/useVisit'
import { inOrder, rootOf, type ShelfSection } from './shelfRules'

/** Products shown in each category. "更多" leads to the others. */
const SHOWN = 3

/** The contents of the shelf. They load anew when the advisor signs in or out. */
export function usePrivateShelf() {
  const { isLogin } = useLogin()
  // Outlives the single loads, so that an empty result can fall back on the last sections.
  const sections = useRef<ShelfSection[]>([])
  const shelf = useLoad(async () => {
    const [topList, categories] = await Promise.all([requestPrivateSelectedList(), requestPrivateCategoryList()])
    const categoryList = inOrder(categories)
    const risks = rootOf(categoryList, 'RISK_STRATEGY')?.childCategoryList ?? []
    // The sections keep the order of the categories, whichever request ends first. One failed
    // request makes the whole load fail.
    const loaded = await Promise.all(risks.map(loadSection))
    // An empty catalogue doesn't clear the shown sections.
    if (loaded.length > 0) sections.current = loaded
    return { topList, categoryList, sections: sections.current }
  }, String(isLogin))
  const visit = useVisit()
  const articles = useLoad(requestWikiRecommendArticle, '', { keepsLast: true, visit })
  const undone = useLoad(requestReservelInProcess, isLogin ? '' : null, { keepsLast: true, visit })

  // Nobody waits for these two, so the promise of `load` and `refresh` ends with the shelf. Signed
  // out, the reservations aren't asked for.
  const askOthers = () => {
    void articles.refresh()
    if (isLogin) void undone.refresh()
  }
  const load = () => {
    askOthers()
    return shelf.load()
  }
  const refresh = () => {
    askOthers()
    return shelf.refresh()
  }
  return {
    type: shelf.type,
    data: shelf.data,
    articles: articles.data ?? [],
    undoneCount: undone.data?.undoneCount ?? 0,
    load,
    refresh,
  }
}

async function loadSection(category: PrivateCategory): Promise<ShelfSection> {
  const products = await requestPrivateCategoryProducts({ currentCategoryId: category.id })
  // A missing list counts as empty, so the category remains as a section without products.
  return { category, data: (products ?? []).slice(0, SHOWN) }
}

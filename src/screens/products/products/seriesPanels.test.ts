/*
 * Checks which series get a panel and in what order, and how the joined selling points are split.
 */
import type { FundListItem, RelatedProduct } from '@/core/requests/productLists'
import { getProductRecommendList, seriesPanels } from './seriesPanels'

/**
 * Empty objects are enough, because seriesPanels looks only at the length of the lists and passes
 * the entries on.
 */
const product = {} as RelatedProduct
const fund = {} as FundListItem

// The products serve as both the recommended and the target list.
test.each([
  ['everything', [product], '2.1', [fund], ['Tavric金选', '目标盈', '现金管理', '热销基金']],
  ['nothing', [], '', [], []],
  ['a yield that is no number', [], '--', [], ['现金管理']],
])('%s makes these panels', (_case, products, incomeRatio, funds, names) => {
  const panels = seriesPanels(products, products, { incomeRatio }, funds)
  expect(panels.map(({ seriesName }) => seriesName)).toEqual(names)
})

// A closing ";" must not leave an empty tag behind.
test.each([
  ['', []],
  ['稳健', ['稳健']],
  ['稳健;长期;', ['稳健', '长期']],
])('"%s" holds the selling points %j', (text, tags) => expect(getProductRecommendList(text)).toEqual(tags))

/*
 * Checks the lookup of sale states by code or text, and the order and gaps of the joined facts.
 */
import type { PrivateShelfProduct } from '@/core/requests/privateProducts'
import { images } from '@/res'
import { cardFacts, pageFacts, saleStateOf } from './productTexts'

test.each([
  ['2', '募集中', images.icAppointRaise],
  ['募集中', '募集中', images.icAppointRaise],
  ['4', '已募满', images.icAppointFully],
  ['5', undefined, undefined],
])('sale state "%s" is %s', (sent, text, corner) => {
  expect(saleStateOf(sent)?.text).toBe(text)
  expect(saleStateOf(sent)?.corner).toBe(corner)
})

/**
 * The digit in "X2" picks the second risk name; the letter before it doesn't matter. In the second
 * case below, the empty risk and lock-up leave no separator behind, whereas an empty channel still
 * reads as offline.
 */
const product = { periodLockUpDate: '锁定6个月', riskLevel: 'X2', minInvestAmount: '100万起投', saleChannel: '1' }
test.each([
  [{}, '锁定6个月 | 中低风险 | 100万起投', '中低风险 | 100万起投 | 锁定6个月 | 线上销售'],
  [{ riskLevel: '', periodLockUpDate: '', saleChannel: '' }, '100万起投', '100万起投 | 线下销售'],
])('the facts with %j', (change, onCard, onPage) => {
  const changed = { ...product, ...change } as PrivateShelfProduct
  expect([cardFacts(changed), pageFacts(changed)]).toEqual([onCard, onPage])
})

/*
 * Checks how tags, sort codes and titles are turned into one another, using the real categories,
 * so a change to their order or codes can fail here.
 */
import { COMPLIANCE_CUSTOMER_CATEGORY, TRADE_CATEGORY } from '../customerCategories'
import {
  offeredCategories,
  PRIVATE_START_VALUE,
  PUBLIC_START_VALUE,
  selectedSort,
  selectedTag,
  titlesOf,
  toValue,
} from './filterSort'

test('a tag brings its usual sort', () => {
  const redeemed = TRADE_CATEGORY.tags[1]!
  expect(toValue(redeemed)).toEqual({ type: '8', orderBy: '', orderWay: '' })
  // Both modes start with '34', '3' and "2", so one start value serves them both.
  expect(toValue(COMPLIANCE_CUSTOMER_CATEGORY.tags[0]!)).toEqual(PUBLIC_START_VALUE)
})

test('in compliance mode the tab of private funds sorts by the tag chosen there', () => {
  const kind = { isComplianceOpen: true, isSelectPrivateGroup: true }
  const [, unverified] = COMPLIANCE_CUSTOMER_CATEGORY.tags
  const choice = toValue(unverified!)
  expect(selectedTag(offeredCategories(kind), choice)).toBe(unverified)
  expect(selectedSort(unverified!, choice).title).toBe('注册时间最近')
  // Type '14' isn't offered in compliance mode; its titles are still found because `titlesOf`
  // searches all the other categories too.
  expect(titlesOf(PRIVATE_START_VALUE, kind)).toEqual({ tagTitle: '全部私募客户', sortTitle: '存续金额最多' })
})

test('titles change with compliance mode, which becomes known after the list has been asked for', () => {
  const titles = (isComplianceOpen: boolean) =>
    titlesOf(PUBLIC_START_VALUE, { isComplianceOpen, isSelectPrivateGroup: false }).sortTitle
  // One value, two titles: only the mode passed in differs.
  expect([titles(false), titles(true)]).toEqual(['基金存量最多', '热力值最多'])
})

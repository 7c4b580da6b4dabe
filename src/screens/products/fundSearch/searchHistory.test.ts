import { asyncStore } from '@/platform/asyncStore'
import { forgetSearches, forgetSpelling, isWordChosen, readSearchHistory, rememberSearch } from './searchHistory'

test('keeps the last five searches of each advisor, none twice', async () => {
  for (const keyword of ['一', '二', '三', '四', '五', '二', '六']) await rememberSearch('1', keyword)
  await rememberSearch('2', '别人的')
  expect(await readSearchHistory('1')).toEqual(['六', '二', '五', '四', '三'])
  await forgetSearches('1')
  expect([await readSearchHistory('1'), await readSearchHistory('2')]).toEqual([[], ['别人的']])
})

test('forgets the letters of a word that has been chosen, and nothing else', async () => {
  for (const keyword of ['xin', '沪深', '沪深xiao', '沪深xiao fei']) await rememberSearch('4', keyword)
  expect(await forgetSpelling('4', '沪深xiao fei', '沪深消费')).toEqual(['沪深', 'xin'])
})

test.each([
  ['沪深xiao fei', '沪深消费', true],
  ['沪深etf', '沪深主题etf', false],
  ['白酒c', '白酒', false],
])('%s becomes %s', (before, after, isChosen) => expect(isWordChosen(before, after)).toBe(isChosen))

test.each(['{', '{"a":1}'])('begins anew after an unreadable %s', async (stored) => {
  await asyncStore.setItem('@FundSearchHistory?userId=3', stored)
  expect(await rememberSearch('3', '新')).toEqual(['新'])
})

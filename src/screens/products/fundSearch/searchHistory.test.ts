import { asyncStore } from '@/platform/asyncStore'
import { forgetSearches, readSearchHistory, rememberSearch } from './searchHistory'

test('keeps the last five searches of each advisor, none twice', async () => {
  for (const keyword of ['一', '二', '三', '四', '五', '二', '六']) await rememberSearch('1', keyword)
  await rememberSearch('2', '别人的')
  expect(await readSearchHistory('1')).toEqual(['六', '二', '五', '四', '三'])
  await forgetSearches('1')
  expect([await readSearchHistory('1'), await readSearchHistory('2')]).toEqual([[], ['别人的']])
})

test.each(['{', '{"a":1}'])('begins anew after an unreadable %s', async (stored) => {
  await asyncStore.setItem('@FundSearchHistory?userId=3', stored)
  expect(await rememberSearch('3', '新')).toEqual(['新'])
})

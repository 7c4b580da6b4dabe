import { openDrafts } from './drafts'

test('a draft belongs to its customer; a re-assessment takes only the cover from before', async () => {
  const first = openDrafts('12', false)
  first.save('inputAndOutput', '{"inYearLimit":"9"}')
  first.save('cover', '[1]')
  first.save('familyEconomicDuty', 'not JSON')
  expect(await first.read('inputAndOutput')).toEqual({ inYearLimit: '9' })
  expect(await first.read('familyEconomicDuty')).toBeNull()
  expect(await openDrafts('13', false).read('inputAndOutput')).toBeNull()

  const recheck = openDrafts('12', true)
  expect([await recheck.read('inputAndOutput'), await recheck.read('cover')]).toEqual([null, [1]])
  recheck.save('inputAndOutput', '{"inYearLimit":"5"}')
  expect(await recheck.read('inputAndOutput')).toEqual({ inYearLimit: '5' })
})

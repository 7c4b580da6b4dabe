import { openDrafts } from './drafts'

test('a draft belongs to its customer; a re-assessment takes only the cover from before', async () => {
  const first = openDrafts('12', false)
  first.save('budget', '{"inYearLimit":"9"}')
  first.save('cover', '[1]')
  first.save('duties', 'not JSON')
  expect(await first.read('budget')).toEqual({ inYearLimit: '9' })
  expect(await first.read('duties')).toBeNull()
  expect(await openDrafts('13', false).read('budget')).toBeNull()

  const recheck = openDrafts('12', true)
  expect([await recheck.read('budget'), await recheck.read('cover')]).toEqual([null, [1]])
  recheck.save('budget', '{"inYearLimit":"5"}')
  expect(await recheck.read('budget')).toEqual({ inYearLimit: '5' })
})

import type { CustomerMembersPage } from '@/core/requests/customers'
import { TagType } from './customerCategories'
import {
  answered,
  askedFor,
  askedForMore,
  choseTab,
  choseValue,
  type Friends,
  failed,
  firstFriends,
  regrouped,
  remarked,
  selectedTab,
} from './friendsState'
import { groupTabs } from './groupTabs'

const page = (names: string[], total = names.length): CustomerMembersPage => ({
  total,
  rows: names.map((name) => ({ BEITUIJIAN_USERID: `id of ${name}`, USER_CNAME: name })),
  stats: { sumAmout: '100.00', customerCount: 1 },
  date: '2030-05-09',
})
const reply = (friends: Friends, names: string[], total?: number) =>
  answered(friends, friends.request!, page(names, total))
const fail = (friends: Friends) => failed(friends, friends.request!)
const namesOf = ({ rows }: Friends) => rows.map(({ userName }) => userName).join()

const own = [
  { id: 7, groupName: '同学' },
  { id: 8, groupName: '邻居' },
]
const withPrivate = groupTabs({ group: own, siMuFlag: '1' })
const withoutPrivate = groupTabs({ group: own, siMuFlag: '0' })
const opened = reply(regrouped(firstFriends, withPrivate), ['Ada'])

test('pages follow each other, one at a time, until every friend is there', () => {
  const first = reply(firstFriends, ['Ada', 'Bo'], 3)
  const asked = askedForMore(first)
  expect(asked.request?.params).toMatchObject({ PAGE_NO: '2', PAGE_SIZE: '30' })
  expect(askedForMore(asked)).toBe(asked)
  expect(askedForMore(fail(asked)).request?.params.PAGE_NO).toBe('2')

  const all = reply(asked, ['Cy'], 3)
  expect([namesOf(all), all.footer]).toEqual(['Ada,Bo,Cy', 'done'])
  expect(askedForMore(all)).toBe(all)
})

test('only the newest question is answered', () => {
  const classmates = choseTab(opened, 2)
  const neighbours = choseTab(classmates, 3)
  expect(answered(neighbours, classmates.request!, page(['Ada']))).toBe(neighbours)
  expect(failed(neighbours, classmates.request!)).toBe(neighbours)

  const filtered = choseValue(neighbours, { type: TagType.BuyThisMonth, orderBy: '', orderWay: '' }, false)
  expect(answered(filtered, neighbours.request!, page(['Bo']))).toBe(filtered)
  expect(filtered.request?.params).toMatchObject({ GROUP_ID: '8', TYPE: '7', ORDER_BY: '', ORDER_WAY: '' })
})

test('a failed refresh keeps the friends, a failed change of the list keeps nothing of the old one', () => {
  const refreshed = fail(askedFor('pull', opened))
  expect([namesOf(refreshed), refreshed.scale, refreshed.footer]).toEqual(['Ada', '100.00', 'error'])
  const changed = fail(choseTab(opened, 2))
  expect([namesOf(changed), changed.scale, changed.date, changed.footer]).toEqual(['', '--', '', 'error'])
  expect(askedForMore(changed)).toBe(changed) // otherwise a server that is down would be asked without a pause
})

test('a choice counts for the tabs it was made for, though another has come to the front', () => {
  const choice = { type: TagType.BuyThisMonth, orderBy: '', orderWay: '' }
  const friends = choseValue(choseTab(opened, 1), choice, false)
  expect(friends.request?.params).toMatchObject({ GROUP_ID: '', TYPE: '14', ORDER_BY: '33' })
  expect(friends.publicValue).toBe(choice)
})

const neighbours = reply(choseTab(opened, 3), ['Ada'])
test.each([
  ['the same group reloads, its friends in view', neighbours, withPrivate, 'reload', '邻居', '34'],
  ['the last group was deleted', neighbours, withPrivate.slice(0, 3), 'first', '同学', '34'],
  [
    'the last group was deleted, private funds are next',
    choseTab(opened, 2),
    withPrivate.slice(0, 2),
    'first',
    '私募',
    '14',
  ],
  ['private funds have gone', reply(choseTab(opened, 1), ['Ada']), withoutPrivate, 'first', '同学', '34'],
])('new tabs: %s', (_case, friends, tabs, kind, title, tag) => {
  const changed = regrouped(friends, tabs)
  expect([changed.request?.kind, selectedTab(changed).title, changed.request?.params.TYPE]).toEqual([kind, title, tag])
})

test('new tabs leave the list of all friends alone', () => {
  expect(regrouped(opened, withoutPrivate).request).toBeNull()
})

test('a remark changes one friend, also among those who have no account yet', () => {
  const friends = remarked(reply(firstFriends, ['Ada', 'Bo']), { userId: 'id of Bo', remark: '周末联系' })
  expect(friends.rows.map(({ remark }) => remark)).toEqual(['', '周末联系'])
  const read = remarked(askedFor('pull', friends), { userId: 'id of Bo', remark: '周一联系' })
  expect(reply(read, ['Ada', 'Bo']).rows.map(({ remark }) => remark)).toEqual(['', '周一联系'])
})

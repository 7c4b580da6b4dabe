import { byPinyin, headerIndex, memberSections } from './memberSections'

const friends = byPinyin(
  [
    ['李雷', 'li lei'],
    ['阿达', 'A da'],
    ['5号', '5 hao'],
    ['鲁迅', 'Lu xun'],
    ['伊万', 'Иван'],
    ['', ''],
    ['艾米', 'ai mi'],
  ].map(([userName = '', userNamePinyin = ''], index) => ({ userId: String(index), userName, userNamePinyin })),
)
const namesBy = (existMembers: string[], keyword = '') =>
  memberSections(friends, { existMembers, keyword }).map(({ title, data }) => [
    title,
    ...data.map(({ userName }) => userName),
  ])

test('friends stand under their initial, those without one at the end, wherever they sort', () => {
  expect(namesBy([])).toEqual([
    ['A', '阿达', '艾米'],
    ['L', '李雷', '鲁迅'],
    ['#', '', '5号', '伊万'],
  ])
})

test('members are not offered again, and a search leaves no empty letter', () => {
  expect(namesBy(['0', '3', '5'])).toEqual([
    ['A', '阿达', '艾米'],
    ['#', '5号', '伊万'],
  ])
  expect(namesBy([], '鲁')).toEqual([['L', '鲁迅']])
})

test('a letter leads to its header among headers and rows', () => {
  const sections = memberSections(friends, { existMembers: [], keyword: '' })
  expect(['A', 'L', '#', 'B'].map((letter) => headerIndex(sections, letter))).toEqual([0, 3, 6, -1])
})

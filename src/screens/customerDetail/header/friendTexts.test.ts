import { friendTags, personalLine } from './friendTexts'

test('a friend without a proved identity is marked after the groups', () => {
  expect(friendTags({ groupNames: ['同学'], isVerified: false })).toEqual(['同学', '未实名'])
  expect(friendTags({ groupNames: [], isVerified: true })).toEqual([])
})

test.each([
  [{ sex: '女', birthday: '1988-05-10', age: 37, riskAssessmentName: '稳健型' }, '女 · 1988-05-10 · 37岁 · 稳健型'],
  [{ sex: '男', birthday: '', age: 0, riskAssessmentName: '平衡型' }, '男 · 平衡型'],
])('the personal line leaves out what is not known: %j', (friend, line) => {
  expect(personalLine(friend)).toBe(line)
})

import { colors } from '@/res/colors'
import { TagType } from '../customerCategories'
import { itemToCustomer } from './customerListItem'
import { customerValueLines } from './customerValueLines'

test.each([
  ['an account of their own', { CUSTOMER_USER_ID: 5, BEITUIJIAN_USERID: 9, USER_CNAME: 'Ada' }, '5', 'Ada'],
  [
    'an invitation only, a phone number for a name',
    { CUSTOMER_USER_ID: '', BEITUIJIAN_USERID: 9, USER_CNAME: '13800138000' },
    '9',
    '- -',
  ],
])('a friend with %s', (_case, row, userId, userName) => {
  expect(itemToCustomer(row)).toMatchObject({ userId, userName })
})

const friend = itemToCustomer({ FUND_STOCK_AMOUNT: '1200.5', TOTAL_INCOME: -3, STOCK_AMOUNT: 800, AIP_AMOUNT: 50 })
const shown = (type: TagType, isPrivate: boolean) =>
  customerValueLines(friend, type, isPrivate)[0]!.map((pair) => [pair!.value, pair!.color])
test('figures follow the tag, on the tab of private funds the funds; what is unknown is no 0', () => {
  expect(shown(TagType.HaveRealName, false)).toEqual([
    ['1,200.50', undefined],
    ['-3.00', colors.negative],
  ])
  expect(shown(TagType.HaveRealName, true)).toEqual([
    ['800.00', undefined],
    ['--', undefined],
  ])
  expect(shown(TagType.AipCustomer, false)).toEqual([
    ['50.00', undefined],
    ['', undefined],
  ])
})

import { VQSex } from '../planningCodes'
import { emptyProfile, pickedProfile, profileFault, profileName } from './profile'

test.each([
  ['a phone number in groups', '1380013800', '13800138000', '138 0013 8000'],
  ['a phone number without the digit before a deleted blank', '138 0013 8000', '1380013 8000', '130 0138 000'],
  ['a name without its emoji', '小林', '小林😀(妈妈)', '小林(妈妈)'],
])('the name keeps %s', (_case, old, typed, kept) => expect(profileName(old, typed)).toBe(kept))

const row = {
  customerId: '7',
  customerUserId: '9',
  updateTime: '',
  currentNode: '',
  phoneNum: '13800138000',
  sex: null,
}
test.each([
  ['a friend without a name, known by the number', '1', { name: '138 0013 8000', customerUserId: '9', isFixed: true }],
  ['a typed-in number whose name is to be added', '0', { name: '', customerUserId: null, isFixed: false }],
] as const)('takes %s', (_case, source, profile) => {
  expect(pickedProfile({ ...row, userName: null }, source)).toEqual({ phone: '138 0013 8000', sex: null, ...profile })
})

test.each([
  [{ name: ' ' }, '请先输入好友姓名'],
  [{ phone: '138' }, '请输入正确格式的手机号码'],
  [{ sex: null }, '请先选择性别'],
  [{}, null],
])('with %j there is to say: %s', (change, fault) => {
  expect(profileFault({ ...emptyProfile, name: '林婉清', sex: VQSex.lady, ...change })).toBe(fault)
})

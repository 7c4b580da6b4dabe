import { toUser, type UserInfoReturn } from './userRecord'

const now = new Date(2030, 4, 10, 12)
const read = (reply: Omit<UserInfoReturn, 'USER_INFO'>, inside = {}) => toUser({ ...reply, USER_INFO: inside }, now)

test.each<[string, Omit<UserInfoReturn, 'USER_INFO'>, object]>([
  ['the first name that is set', { REALNAME: '', USER_NAME: 'Ada', LOGIN_NAME: '138' }, { displayName: 'Ada' }],
  ['a risk type as a number', { RISK_TYPE: 3 }, { riskType: 3, riskTypeName: '平衡型' }],
  ['a risk type without a name', { RISK_TYPE: '6' }, { riskTypeName: '' }],
  ['no risk type', { INVEST_AMOUNT_LIMIT_MAP: [] }, { investLimit: undefined }],
  [
    'no limit as an expired one',
    { RISK_TYPE: '1', INVEST_AMOUNT_LIMIT_MAP: [] },
    { investLimit: { investAmountLimit: 0, riskEndDate: 0, riskType: '1', isExpired: true } },
  ],
  [
    'a limit that still holds',
    { RISK_TYPE: '1', INVEST_AMOUNT_LIMIT_MAP: [{ INVEST_AMOUNT_LIMIT: '9', RISK_ENDDATE: '2030-05-10 12:00:01' }] },
    { investLimit: { investAmountLimit: '9', riskEndDate: '2030-05-10 12:00:01', riskType: '1' } },
  ],
  ['labels of no advisor', { SHOP_MANAGER: '0', LABEL_LIST: [] }, { shopManager: 0, labelList: undefined }],
  [
    'labels of an advisor',
    { SHOP_MANAGER: '1', LABEL_LIST: [{ IS_SHOW: 1, LABEL_CODE: 'a' }] },
    { labelList: [{ isShow: 1, labelCode: 'a' }] },
  ],
  [
    'flags',
    { hasVQQX: '1', hasTechComSign: 'x', TRANS_PASSWORD: 'secret' },
    { hasVQQX: true, hasTechComSign: false, setTradePassword: 1 },
  ],
  ['the card phone masked', { USEPHONENUM: '13812345678' }, { bankPhoneEncrypted: '138****5678' }],
  [
    'numbers as texts',
    { USER_ID: 7, LOGIN_NAME: 138, USEPHONENUM: 13812345678 },
    { userId: '7', displayName: '138', bankPhoneEncrypted: '138****5678' },
  ],
])('reads %s', (_case, reply, expected) => expect(read(reply)).toMatchObject(expected))

test('finds a member inside the inner record too, and keeps the two card numbers apart', () => {
  const user = read({ USER_ID: 'U1', BANK_NO: '62**01', SHOP_MANAGER: null }, { SHOP_MANAGER: 1, BANK_NO: '620001' })
  expect(user).toMatchObject({ userId: 'U1', shopManager: 1, bankNo: '620001', bankNoEncrypted: '62**01' })
  expect(toUser({ USER_ID: 'U1' }, now)).toBeNull()
})

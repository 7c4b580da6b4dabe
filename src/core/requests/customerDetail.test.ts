import { httpPost } from '@/platform/http'
import { requestCoutomerBehavior, requestCustomerInfo } from './customerDetail'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpPost: jest.fn() }))
const answer = (data: unknown) =>
  jest.mocked(httpPost).mockResolvedValue({ status: 200, text: JSON.stringify({ errorCode: 1, data }) })

test("an id from a web page can't lead to another operation", async () => {
  answer({ viewNum: null })
  await expect(requestCoutomerBehavior('../../perm/permissionList')).resolves.toMatchObject({ viewNum: [] })
  expect(jest.mocked(httpPost).mock.lastCall![0].url).toMatch(
    /customerBehaviorAnalysis\/..%2F..%2Fperm%2FpermissionList$/,
  )
})

test('a friend who never bought has a family account without figures', async () => {
  answer({ userId: 7, certification: '1', levelNum: null, groupInfo: null, custAsset: null })
  const friend = await requestCustomerInfo({ USER_ID: '7', CUSTOMER_IDCARD_NO: '', TOUGU_CUSTOMER_VIEW: '' })
  expect(friend).toMatchObject({ userId: '7', isVerified: true, levelNum: 0, groupNames: [] })
  expect(friend.custAsset).toMatchObject({ totalAsset: null, cashList: [], cLifeModuleDescDTO: { age: null } })
})

import type { Navigation } from '@/core/navigation'
import { handlePlannerAction } from '@/web/handlePlannerAction'
import { handlePushClick } from './pushClick'

jest.mock('@/web/handlePlannerAction', () => ({ handlePlannerAction: jest.fn() }))

const navigation = {} as Navigation
const actions = () => jest.mocked(handlePlannerAction).mock.calls.map(([, action]) => action)
beforeEach(() => jest.mocked(handlePlannerAction).mockClear())

const products = { actionCode: '3' }
test.each([
  ['an action of the app', products, products],
  [
    'a link of a campaign',
    { sf_data: '{"sf_link_url":"https://a.example"}' },
    { actionCode: '0', url: 'https://a.example' },
  ],
  ['an action of a campaign', { sf_data: '{}', customParamsJson: '{"actionCode":"3"}' }, products],
  ['a campaign without anything to do', { sf_data: '{"sf_link_url":""}' }, null],
  ['nothing', {}, null],
])('%s', (_case, content, action) => {
  handlePushClick(navigation, { customContent: JSON.stringify(content) })
  expect(actions()).toEqual([action])
})

test('a tap is taken up once, though the host reports it twice, and on the next day again', () => {
  const tap = (id: number) => ({ customContent: JSON.stringify({ ...products, id }) })
  for (const payload of [tap(1), tap(1), tap(2), { customContent: 'half a {' }, {}, null]) {
    handlePushClick(navigation, payload)
  }
  expect(actions()).toMatchObject([{ id: 1 }, { id: 2 }])

  jest.useFakeTimers({ now: Date.now() + 86_400_000 })
  handlePushClick(navigation, tap(2))
  jest.useRealTimers()
  expect(actions()).toHaveLength(3)
})

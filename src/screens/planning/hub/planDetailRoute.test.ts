import type { Navigation } from '@/core/navigation'
import { leavePlans, PlanDetailBackRouteFlag, PlanDetailBackRouteFlagValue } from './planDetailRoute'

const { FromHomePage, FromHistoryList, FromMarketingCluesDetail } = PlanDetailBackRouteFlagValue
const clue = { name: 'MarketingCluesDetail', params: { id: 7 } }
const list = { name: 'VQMainHistoryPlans', params: undefined }
const hub = { name: 'VQMainPlanDetail', params: { customerId: '9' } }

test.each([
  ['nothing known', null, undefined, [list], 'Main', undefined],
  ['the main tabs', FromHomePage, undefined, [list], 'Main', undefined],
  ['the list, gone meanwhile', FromHistoryList, undefined, [], 'VQMainHistoryPlans', undefined],
  ['the list, for a result above the hub', FromHistoryList, 'VQMainPlanDetail', [list, hub], hub.name, hub.params],
  ['the list, for a result without a hub', FromHistoryList, 'VQMainPlanDetail', [], 'Main', undefined],
  ['a clue', FromMarketingCluesDetail, undefined, [clue, hub], clue.name, clue.params],
  ['a clue that is closed', FromMarketingCluesDetail, undefined, [hub], 'Main', undefined],
])('back to where planning was entered from: %s', (_case, flag, listName, open, name, params) => {
  const dispatch = jest.fn()
  const routes = [{ name: 'Main', params: { screen: 'Home' } }, ...open]
  PlanDetailBackRouteFlag.value = flag
  leavePlans({ dispatch, getState: () => ({ routes }) } as unknown as Navigation, listName)
  expect(dispatch.mock.calls[0][0].payload).toEqual({ name, params, pop: true })
})

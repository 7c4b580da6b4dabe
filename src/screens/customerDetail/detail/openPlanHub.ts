import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import type { CustomerInfo } from '@/core/requests/customerDetail'
import { requestGetCustomerIdByUser } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '@/screens/planning/hub/planDetailRoute'

/** Opens the friend's plans. Planning has its own customer ids. */
export function openPlanHub(navigation: Navigation, friend: CustomerInfo, customerUserId: string) {
  const requestNumber = async () => {
    const { userId } = await getUser()
    return requestGetCustomerIdByUser({
      userId,
      userName: friend.realName,
      phoneNum: friend.phoneNum,
      sex: friend.sex === '男' ? '1' : '0',
      customerUserId,
    })
  }
  act('', customerUserId, requestNumber, ({ customerId }) => {
    PlanDetailBackRouteFlag.value = PlanDetailBackRouteFlagValue.FromHomePage
    pushToVQMainPlanDetailScreen(navigation, { customerId })
  })
}

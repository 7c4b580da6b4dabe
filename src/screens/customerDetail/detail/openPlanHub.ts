import type { Navigation } from '@/core/navigation'
import type { CustomerInfo } from '@/core/requests/customerDetail'
import { requestGetCustomerIdByUser } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'
import { logger } from '@/platform/logger'
import { withAppLoading } from '@/platform/overlay'
import { pushToVQMainPlanDetailScreen } from '@/screens/planning/hub/planDetailRoute'

/** Opens the friend's plans; planning has a number of its own for every friend. */
export async function openPlanHub(navigation: Navigation, friend: CustomerInfo, customerUserId: string) {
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
  try {
    const { customerId } = await withAppLoading('', requestNumber)
    // The advisor may have left meanwhile.
    if (navigation.isFocused()) pushToVQMainPlanDetailScreen(navigation, { customerId })
  } catch (error) {
    logger('CustomerDetail', 'no number in planning', error)
  }
}

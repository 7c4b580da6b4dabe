import { toastError } from '@/core/http/toasts'
import { type ExistingCustomerRow, requestGetCustomerIdByUser } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

/** The number under which planning knows a friend, or null when the server doesn't say. */
export async function findCustomerId({ userName, phoneNum, sex, customerUserId }: ExistingCustomerRow) {
  showAppLoading({ message: '加载中..' })
  try {
    const { userId } = await getUser()
    const friend = { userName, phoneNum, sex: sex ?? '', customerUserId }
    return (await requestGetCustomerIdByUser({ userId, ...friend })).customerId
  } catch (error) {
    toastError(error)
    return null
  } finally {
    dismissAppLoading()
  }
}

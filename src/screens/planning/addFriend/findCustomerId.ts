import { type ExistingCustomerRow, requestGetCustomerIdByUser } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'

/** A friend's customer id in planning, which differs from the user id. */
export async function findCustomerId({ userName, phoneNum, sex, customerUserId }: ExistingCustomerRow) {
  const { userId } = await getUser()
  const friend = { userName, phoneNum, sex: sex ?? '', customerUserId }
  return (await requestGetCustomerIdByUser({ userId, ...friend })).customerId
}

import { requesetUpdatePraviteCustomer, requestAddCustomer } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'
import { trimAllSpace } from '@/platform/formatters'
import { trackVqAccountCreateSuccess } from '@/platform/trackers'
import { sexCode, type VQSex } from '../planningCodes'
import type { Profile } from './profile'

type Saved = { customerId: string; isExist: boolean }

/** Saves the customer. `isExist` is true when somebody with this phone number has plans already. */
export async function saveProfile({ name, phone, sex, customerUserId }: Profile & { sex: VQSex }): Promise<Saved> {
  const { userId } = await getUser()
  const profile = { userName: trimAllSpace(name), phoneNum: trimAllSpace(phone), sex: sexCode(sex), userId }
  const saved = customerUserId
    ? { ...(await requesetUpdatePraviteCustomer({ ...profile, customerUserId })), isExist: false }
    : await requestAddCustomer(profile)
  if (!saved.isExist) trackVqAccountCreateSuccess()
  return saved
}

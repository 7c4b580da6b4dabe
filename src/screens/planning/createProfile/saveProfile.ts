import { toastError } from '@/core/http/toasts'
import { requesetUpdatePraviteCustomer, requestAddCustomer } from '@/core/requests/planningCustomers'
import { getUser } from '@/core/session/user'
import { trimAllSpace } from '@/platform/formatters'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { sexCode, type VQSex } from '../planningCodes'
import type { Profile } from './profile'

type Saved = { customerId: string; isExist: boolean }

/**
 * Makes the customer known to planning. `isExist`: the phone number belongs to somebody who has plans already. Null when
 * the server refused.
 */
export async function saveProfile({
  name,
  phone,
  sex,
  customerUserId,
}: Profile & { sex: VQSex }): Promise<Saved | null> {
  showAppLoading({ message: '加载中..' })
  try {
    const { userId } = await getUser()
    const profile = { userName: trimAllSpace(name), phoneNum: trimAllSpace(phone), sex: sexCode(sex), userId }
    if (!customerUserId) return await requestAddCustomer(profile)
    return { ...(await requesetUpdatePraviteCustomer({ ...profile, customerUserId })), isExist: false }
  } catch (error) {
    toastError(error)
    return null
  } finally {
    dismissAppLoading()
  }
}

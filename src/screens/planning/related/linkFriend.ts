import { requestAssociateCustomer } from '@/core/requests/planningCustomers'
import { nativeToast } from '@/platform/host'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

/** Who the customer now is, or null when nothing was linked. */
export async function linkFriend(link: Parameters<typeof requestAssociateCustomer>[0]) {
  showAppLoading({ message: '加载中..' })
  const friend = await requestAssociateCustomer(link).catch(() => null)
  dismissAppLoading()
  if (!friend) nativeToast('网络问题，请稍后再试')
  return friend
}

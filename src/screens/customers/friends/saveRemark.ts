import { toastError } from '@/core/http/toasts'
import { requestCoutomerReMark } from '@/core/requests/customers'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

/** Tells whether the server has taken the remark; if not, the advisor has been told why. */
export async function saveRemark(customerId: string, remark: string): Promise<boolean> {
  showAppLoading({ message: '提交数据中...' })
  try {
    await requestCoutomerReMark({ customerId, remark })
    return true
  } catch (error) {
    toastError(error)
    return false
  } finally {
    dismissAppLoading()
  }
}

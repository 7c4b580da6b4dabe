import { toastError } from '@/core/http/toasts'
import { requestCoutomerReMark } from '@/core/requests/customers'
import { createSharedState } from '@/core/sharedState'
import { withAppLoading } from '@/platform/overlay'

const latest = createSharedState<{ userId: string; remark: string } | null>(null)

/** The remark saved last, on whichever screen: lists that are open show it too. */
export const useLatestRemark = latest.use

/** Tells whether the server has taken the remark; if not, the advisor has been told why. */
export async function saveRemark(userId: string, remark: string): Promise<boolean> {
  try {
    await withAppLoading('提交数据中...', () => requestCoutomerReMark({ customerId: userId, remark }))
  } catch (error) {
    toastError(error)
    return false
  }
  latest.set({ userId, remark })
  return true
}

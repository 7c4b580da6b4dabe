import { toastError } from '@/core/http/toasts'
import { requestFapMyScore } from '@/core/requests/assessment'

/** What friends traded in each month, the latest first. A failure is told at once. */
export async function requestTradingMonths() {
  try {
    return await requestFapMyScore()
  } catch (error) {
    toastError(error)
    throw error
  }
}

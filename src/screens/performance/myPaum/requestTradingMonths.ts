import { toastError } from '@/core/http/toasts'
import { requestFapMyScore } from '@/core/requests/assessment'

/** The trading volume of each month, the latest first. Shows a message if it fails. */
export async function requestTradingMonths() {
  try {
    return await requestFapMyScore()
  } catch (error) {
    toastError(error)
    throw error
  }
}

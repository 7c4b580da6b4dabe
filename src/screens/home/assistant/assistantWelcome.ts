import { latestOnly } from '@/core/latest'
import { requestSummary } from '@/core/requests/summaries'
import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { sendAssitantMessage } from '@/core/store/refresh'
import { formatDate } from '@/platform/dates'
import { AssistantMessageType } from './assistantMessageType'

const WELCOME_DAY = { key: StorageKeys.AssistantWelcome, autoWithUserId: true }

/** The period that ended yesterday and is summed up today, if any. */
export function summaryDue(today: Date): 'month' | 'week' | null {
  if (today.getDate() === 1) return 'month'
  return today.getDay() === 1 ? 'week' : null
}

/** Each visit to the assistant is a conversation. A greeting that is ready only after its end is dropped. */
const startConversation = latestOnly()
export const endConversation = () => void startConversation()

/** Greets the advisor once a day, or sums up the period that has ended. */
export async function welcome() {
  const isOpen = startConversation()
  const today = new Date()
  if ((await getStorageItem({ ...WELCOME_DAY, defaultValue: '' })) === formatDate(today)) return
  const type = summaryDue(today)
  const summaryData = type && (await requestSummary())
  if (!isOpen()) return
  sendAssitantMessage(
    type
      ? { type: AssistantMessageType.SystemWeekSummary, data: { type, summaryData } }
      : { type: AssistantMessageType.SystemWelcome },
  )
  await setStorageItem({ ...WELCOME_DAY, value: formatDate(new Date()) })
}

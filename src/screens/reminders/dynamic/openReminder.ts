import type { Navigation } from '@/core/navigation'
import type { BusCodeType, RemindItem } from '@/core/requests/reminders'
import { getNextDay } from '@/platform/dates'
import { pushToUpdatingDetailWeb } from '@/web/fixedPages'
import { pushToPrivateRemindScreen } from '../privateFunds/privateFundRoutes'
import { pushToAssistantDetailScreen } from '../reports/remindReportRoutes'

const ofPrivateFunds: string[] = [
  'WD_PRODUCT_MATURITY_NOTICE',
  'WD_PRODUCT_MATURITY',
  'WD_DIVIDEND_NOTICE',
] satisfies BusCodeType[]

/** Opens the details of a reminder. Most kinds have a web page. */
export function openReminder(navigation: Navigation, { id, bustype, title, pushTime }: RemindItem) {
  if (ofPrivateFunds.includes(bustype)) pushToPrivateRemindScreen(navigation, { remindId: id, code: bustype })
  // The reminder is sent the day before the investments are paid.
  else if (title === '定投扣款提醒') pushToAssistantDetailScreen(navigation, { payDate: getNextDay(pushTime), title })
  else pushToUpdatingDetailWeb(navigation, { id })
}

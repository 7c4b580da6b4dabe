import { type Navigation, pushToScreen } from '@/core/navigation'

export const CUSTOMER_SERVICE_RECORD = 'CustomerServiceRecord'

/** The records are kept by identity card and legal name, not by user. */
export type ServiceRecordParams = { idCardNo: string; realName: string }

export function pushToCustomerServiceRecordScreen(navigation: Navigation, params: ServiceRecordParams) {
  pushToScreen(navigation, CUSTOMER_SERVICE_RECORD, params)
}

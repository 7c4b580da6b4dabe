import { pushTo } from '@/core/navigation'

export const CUSTOMER_SERVICE_RECORD = 'CustomerServiceRecord'

/** The records are kept by identity card and legal name, not by user. */
export type ServiceRecordParams = { idCardNo: string; realName: string }

export const pushToCustomerServiceRecordScreen = pushTo<ServiceRecordParams>(CUSTOMER_SERVICE_RECORD)

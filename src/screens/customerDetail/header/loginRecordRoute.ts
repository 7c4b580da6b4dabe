import { pushTo } from '@/core/navigation'

export const LOGIN_RECORD = 'LoginRecord'

export type LoginRecordParams = { customerId: string }

export const pushToLoginRecordScreen = pushTo<LoginRecordParams>(LOGIN_RECORD)

import { type Navigation, pushToScreen } from '@/core/navigation'

export const LOGIN_RECORD = 'LoginRecord'

export type LoginRecordParams = { customerId: string }

export function pushToLoginRecordScreen(navigation: Navigation, params: LoginRecordParams) {
  pushToScreen(navigation, LOGIN_RECORD, params)
}

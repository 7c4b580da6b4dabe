import { type Navigation, pushToScreen } from '@/core/navigation'

export type CancleAccountResultParams = {
  /** Opened by a sign-in to an account that is being closed. */
  isLogin?: boolean
}

export function pushToCancleAccountScreen(navigation: Navigation) {
  pushToScreen(navigation, 'CancleAccount')
}

export function pushToCancleAccountCodeScreen(navigation: Navigation) {
  pushToScreen(navigation, 'CancleAccountCode')
}

export function pushToCancleAccountResultScreen(navigation: Navigation, params: CancleAccountResultParams) {
  pushToScreen(navigation, 'CancleAccountResult', params)
}

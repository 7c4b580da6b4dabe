import { pushTo } from '@/core/navigation'

export type CancleAccountResultParams = {
  /** Opened by a sign-in to an account that is being closed. */
  isLogin?: boolean
}

export const pushToCancleAccountScreen = pushTo('CancleAccount')
export const pushToCancleAccountCodeScreen = pushTo('CancleAccountCode')
export const pushToCancleAccountResultScreen = pushTo<CancleAccountResultParams>('CancleAccountResult')

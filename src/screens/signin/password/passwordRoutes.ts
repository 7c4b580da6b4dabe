import { type Navigation, pushToScreen } from '@/core/navigation'

/** Where the road to a new password began, and so where it ends. */
export enum ForgotLoginPasswordFrom {
  Login = 'login',
  ModifyLoginPassword = 'modify_login_password',
}

export type ForgotLoginPasswordSmsVerifyParams = { from: ForgotLoginPasswordFrom }
export type ForgotLoginPasswordSetupParams = {
  from: ForgotLoginPasswordFrom
  phoneNum: string
  /** The code that the server has just accepted. */
  phoneCode: string
}

export function pushToModifyLoginPasswordScreen(navigation: Navigation) {
  pushToScreen(navigation, 'ModifyLoginPassword')
}

export function pushToForgotLoginPasswordSmsVerifyScreen(
  navigation: Navigation,
  params: ForgotLoginPasswordSmsVerifyParams,
) {
  pushToScreen(navigation, 'ForgotLoginPasswordSmsVerify', params)
}

export function pushToForgotLoginPasswordSetupScreen(navigation: Navigation, params: ForgotLoginPasswordSetupParams) {
  pushToScreen(navigation, 'ForgotLoginPasswordSetup', params)
}

import { pushTo } from '@/core/navigation'

/** The screen from which the password is reset, and to which the advisor returns. */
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

export const pushToModifyLoginPasswordScreen = pushTo('ModifyLoginPassword')
export const pushToForgotLoginPasswordSmsVerifyScreen =
  pushTo<ForgotLoginPasswordSmsVerifyParams>('ForgotLoginPasswordSmsVerify')
export const pushToForgotLoginPasswordSetupScreen = pushTo<ForgotLoginPasswordSetupParams>('ForgotLoginPasswordSetup')

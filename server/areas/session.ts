/*
 * Signs advisors in and out and hands out the codes for it. To sign in by text message, the app
 * first fetches a picture code, then sends its answer to have a message sent, and finally signs in
 * with both codes. The session holds the picture code between these requests.
 */
import { type Area, anyone, file, gateway, ok, refuse } from '../area'
import { findAdvisorByPhone } from '../data/advisors'
import { forgetCode, isRightCode, sendCode } from '../data/codes'
import { drawPictureCode } from '../data/pictureCode'

/** Signing in and out. */
export const area: Area = {
  paths: {
    '/fundmobile/mobile/login': anyone(({ params, session }) => {
      const phone = params.LOGIN_INFO ?? ''
      const advisor = findAdvisorByPhone(phone)
      if (params.LOGIN_METHOD === '1') {
        if (!session.isRightPictureCode(params.CHECKCODE)) refuse('图形验证码不正确')
        // An unknown phone and a wrong code get the same answer.
        if (!advisor || !isRightCode(phone, params.VCODE)) return refuse('短信验证码不正确')
        // Forgets the code once it has been accepted, so it can't serve for a second login.
        forgetCode(phone)
      } else if (!advisor || advisor.password !== params.LOGPWD) {
        return refuse('手机号或密码不正确')
      }
      return gateway({ JSESSIONID: session.start(advisor) })
    }),
    '/fundmobile/mobile/logout': anyone(({ session }) => {
      session.end()
      return gateway()
    }),
    '/wechat/api/auth/appLogin': () => ok(),
    '/wechat/api/auth/logout': anyone(() => ok()),
    '/fundmobile/mobile/checkCodeImg': anyone(({ session }) =>
      file('image/png', drawPictureCode(session.newPictureCode())),
    ),
  },
  rest: {
    '/fund/sendCode/loginCode': anyone(({ params, session }) => {
      // The picture code is checked before anything is looked up or sent.
      if (!session.isRightPictureCode(params.CHECKCODE)) refuse('图形验证码不正确')
      if (!findAdvisorByPhone(params.LOGIN_NAME ?? '')) refuse('该手机号尚未注册')
      sendCode(params.LOGIN_NAME!, '登录')
      return ok(undefined, '验证码已发送')
    }),
  },
}

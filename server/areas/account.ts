/*
 * Answers the calls about an advisor's account: profile, feature rights, a forgotten or changed
 * password, and the request to close the account. A code is sent by one call and checked by a
 * later one through data/codes, so the sending call has to come first. New passwords are written
 * to the advisor's record itself, while requests to close an account are kept here as a set of
 * ids. What belongs to a forgotten password stands in `anyone`, because the caller can't be signed
 * in yet.
 */
import { type Area, anyone, gateway, ok, refuse } from '../area'
import { type Advisor, findAdvisorByPhone } from '../data/advisors'
import { cardOf } from '../data/cards'
import { forgetCode, isRightCode, sendCode } from '../data/codes'
import { moment } from '../data/days'
import { avatar } from '../data/pictures'
import { state } from '../data/state'

/** A code for each feature that the company can switch off for an advisor. */
const permissionCodes =
  'GG TSBD CFBD ZZKHHD LCSGZHWZ GZSXCNR LCSXCNR ZNKH ZZKHFWF YJHZST BNYJDCST FWFSM KQTFWF JJSFWF KQTFWFXQ JJSFWFXQ YJSM KQTYJ JJSYJ YXTCL JJSCL KQTSX XXCPSX KQTKHXX JJSKHXX JJSXX KQTCYXQ JJSCYXQ GZSFLHB ZLK YQXY BZZX LCGZS CVJBF KHYJCF ZNKHCF FWFCF DL_LCS_KHYJ PAUMCF BKMJ JJJZ DLGZSGL FWFDLGZS SYJFRK SYCNZBRK'

/**
 * Ids of the advisors who have asked to close their account. As a set, it ignores a repeated
 * request, and a recall without a request does nothing.
 */
const cancellations = state(() => new Set<string>())

/**
 * Hides the four digits after the third: 16800000001 becomes 168****0001. This fits numbers of 11
 * digits.
 */
const maskPhone = (phone: string) => `${phone.slice(0, 3)}****${phone.slice(7)}`

function userInformation(advisor: Advisor) {
  const { id, phone, name, promoCode, isAdvisor } = advisor
  // Picture and nickname of the card come first; if they are empty, the real name supplies both.
  const { HEAD_PIC, NICK_NAME } = cardOf(advisor).fields
  const user = {
    USER_ID: id,
    HEAD_IMGURL: HEAD_PIC || avatar(name),
    NICK_NAME: NICK_NAME || name,
    REALNAME: name,
    USER_NAME: name,
    LOGIN_NAME: phone,
    USER_TYPE: '1',
    SHOP_MANAGER: isAdvisor ? '1' : '0',
    USEPHONENUM: phone,
    REALPHONENUM: phone,
    PHONENUM: maskPhone(phone),
    USER_RCODE: promoCode,
    ZH_SIMPLE_NAME: '青禾银行',
    BANK_NAME: '青禾银行',
    BANK_SIMPLE_NAME: 'QHB',
    REALIDCARD_NO: '990101199001010012',
    IDCARD_NO: '9901**********0012',
    TTLFLAG: '1',
    TRANS_PASSWORD: '1',
    RISK_TYPE: '3',
    IS_AUTO_INVEST: '0',
    INVEST_AMOUNT_LIMIT_MAP: [{ INVEST_AMOUNT_LIMIT: 1_000_000, RISK_ENDDATE: moment(-200) }],
    LABEL_LIST: [],
    hasVQQX: '1',
    hasTechComSign: '0',
  }
  // The fields are sent twice, directly in RETURN and again in USER_INFO. Only BANK_NO differs:
  // masked in the first, complete in the second.
  return gateway({ ...user, BANK_NO: '6200 **** **** 0188', USER_INFO: { ...user, BANK_NO: '6200990000000188' } })
}

/** The advisor's account: its details, rights, password and cancellation. */
export const area: Area = {
  service: {
    // JavaScript turns this number into the text key "999999", so it matches the SERVERID, which
    // arrives as text.
    999999: ({ advisor }) => userInformation(advisor),
    app3000002: anyone(({ params, session }) => {
      // `refuse` throws, so no code is sent after a wrong picture code.
      if (!session.isRightPictureCode(params.CHECKCODE)) refuse('图形验证码不正确')
      sendCode(params.PHONE_NO ?? '', '找回密码')
      // The sentence stands beside RETURN here, whose own MSG stays empty.
      return { message: '验证码已发送', ...gateway({ DATA: { IS_VOICE_HIDE: '1' } }) }
    }),
    app7700015: anyone(({ params }) =>
      isRightCode(params.PHONE_NO, params.PHONE_CODE) ? gateway() : refuse('短信验证码不正确'),
    ),
    app3000005: anyone(({ params: { PHONENUM = '', PASSWORD = '', PHONECODE } }) => {
      const advisor = findAdvisorByPhone(PHONENUM)
      // An unknown phone and a wrong code get the same sentence.
      if (!advisor || !isRightCode(PHONENUM, PHONECODE)) return refuse('短信验证码不正确')
      advisor.password = PASSWORD
      // Ends the code once it has set a password. app7700015, which just checks a code, doesn't do
      // this, since the same code is needed again here.
      forgetCode(PHONENUM)
      return gateway({ MSG: '密码重置成功' })
    }),
    70000003: ({ advisor, params }) => {
      if (params.OLDPASSWORD !== advisor.password) refuse('原密码不正确')
      advisor.password = params.NEWPASSWORD ?? ''
      return gateway({ MSG: '密码修改成功' })
    },
  },
  rest: {
    '/wd/perm/permissionList': () =>
      ok({ permissions: permissionCodes.split(' ').map((perCode) => ({ perCode, supportFlag: '1' })) }),
    '/fund/lcsUser/checkBlacklist': ({ advisor }) => ok({ hasAuth: advisor.isBlacklisted ? 0 : 1 }),
    '/wd/system/module/role/querySystemModuleRole': ({ advisor }) =>
      ok({ hasVQQX: '1', hasTechComSign: advisor.isTechnologist ? '1' : '0' }),
    '/wd/complianceManagement/getComplianceSwitchStatus': ({ advisor }) =>
      ok({ switchStatus: advisor.isComplianceOn ? '1' : '0' }),
    '/fund/voice/sendVfCodeForPwd': anyone(({ params }) => {
      sendCode(params.phoneNum ?? '', '找回密码', '语音电话')
      return ok(undefined, '请留意来电，语音验证码将在电话中播报')
    }),

    '/wd/LcsUnsubscribe/queryLcsUnsubscribeInfo': ({ advisor }) =>
      ok({ lcsCloseAccountApplyState: cancellations.value.has(advisor.id) ? 1 : 0 }),
    '/wd/LcsUnsubscribe/sendMobileCode': ({ advisor }) => {
      sendCode(advisor.phone, '账号注销')
      return ok(undefined, '验证码已发送')
    },
    '/wd/LcsUnsubscribe/sendApplication': ({ advisor, params }) => {
      // The code is checked against the phone of the signed-in advisor, where sendMobileCode sent
      // it, not against a number from the request.
      if (!isRightCode(advisor.phone, params.phoneCode)) refuse('短信验证码不正确')
      cancellations.value.add(advisor.id)
      return ok(undefined, '注销申请已提交')
    },
    '/wd/LcsUnsubscribe/recallUnsubscribe': ({ advisor }) => {
      cancellations.value.delete(advisor.id)
      return ok(undefined, '注销申请已撤回')
    },
  },
}

import { readDate } from '@/platform/dates'
import type { PermissionEntry } from './permissions'

/** The signed-in advisor. */
export type User = {
  userId: string
  /** Valid for this run of the app only; see `withoutSecrets`. */
  sessionToken?: string
  headUrl?: string
  nickName?: string
  displayName?: string
  /** The mobile number with which the advisor signs in. */
  loginName?: string
  realName?: string
  userType?: string | number
  /** 1 if the advisor may use the app. */
  shopManager: number
  bankPhone?: string
  bankPhoneEncrypted: string | null
  bindPhone?: string
  bindPhoneEncrypted?: string
  /** The advisor's promotion code, which is part of share links and of links to partner pages. */
  promoCode?: string
  bankNo?: string
  bankNoEncrypted?: string
  bankShortName?: string
  bankName?: string
  bankCode?: string
  certNo?: string
  certNoEncrypted?: string
  cgbFlag: number
  setTradePassword: 0 | 1
  riskType?: string | number
  riskTypeName: string
  isAutoInvest?: string | number
  investLimit?: InvestLimit
  labelList?: { isShow?: string | number; labelCode?: string }[]
  hasVQQX: boolean
  hasTechComSign: boolean
  permissions: PermissionEntry[]
}

/** The limits of the advisor as an investor. */
export type InvestLimit = {
  investAmountLimit: string | number
  riskEndDate: string | number
  riskType: string | number
  isExpired?: true
}

/** The part of the record that may be stored on the device. The rest is loaded anew at each start. */
export function withoutSecrets({ sessionToken, bankNo, certNo, bankPhone, ...user }: User): User {
  return user
}

type LabelReply = { IS_SHOW?: string | number; LABEL_CODE?: string }
type UserInfoMembers = {
  USER_ID?: string | number | null
  sessionToken?: string
  HEAD_IMGURL?: string
  NICK_NAME?: string
  REALNAME?: string
  USER_NAME?: string
  LOGIN_NAME?: string | number | null
  USER_TYPE?: string | number
  SHOP_MANAGER?: string | number | null
  USEPHONENUM?: string | number | null
  REALPHONENUM?: string
  PHONENUM?: string
  USER_RCODE?: string | number | null
  BANK_NO?: string
  ZH_SIMPLE_NAME?: string
  BANK_NAME?: string
  BANK_SIMPLE_NAME?: string
  REALIDCARD_NO?: string
  IDCARD_NO?: string
  TTLFLAG?: string | number | null
  TRANS_PASSWORD?: unknown
  RISK_TYPE?: string | number
  IS_AUTO_INVEST?: string | number
  INVEST_AMOUNT_LIMIT_MAP?: { INVEST_AMOUNT_LIMIT?: string | number; RISK_ENDDATE?: string | number }[] | null
  LABEL_LIST?: LabelReply[] | null
  hasVQQX?: string | number | null
  hasTechComSign?: string | number | null
}
/** Most members may stand at either level. The outer value is taken first, then the inner one. */
export type UserInfoReturn = UserInfoMembers & { USER_INFO?: UserInfoMembers | null }

const riskTypeNames: Record<string, string> = {
  1: '保守型',
  2: '稳健型',
  3: '平衡型',
  4: '成长型',
  5: '积极型',
}

/** Null when the reply has no user. */
export function toUser(reply: UserInfoReturn | null | undefined, now: Date): User | null {
  if (!reply?.USER_INFO) return null
  const { USER_INFO: inside, ...outside } = reply
  const info: UserInfoMembers = { ...inside, ...withoutNulls(outside) }
  const shopManager = Number(info.SHOP_MANAGER)
  const loginName = info.LOGIN_NAME?.toString()
  const bankPhone = info.USEPHONENUM?.toString()
  return {
    // Compared with the id that the device keeps as a text.
    userId: info.USER_ID?.toString() ?? '',
    sessionToken: info.sessionToken,
    headUrl: info.HEAD_IMGURL,
    nickName: info.NICK_NAME,
    displayName: info.REALNAME || info.USER_NAME || loginName,
    loginName,
    realName: info.REALNAME,
    userType: info.USER_TYPE,
    shopManager,
    bankPhone,
    bankPhoneEncrypted: bankPhone ? maskPhone(bankPhone) : null,
    bindPhone: info.REALPHONENUM,
    bindPhoneEncrypted: info.PHONENUM,
    promoCode: info.USER_RCODE?.toString(),
    // The inner member is the number in full, the outer one of the same name is masked.
    bankNo: inside.BANK_NO,
    bankNoEncrypted: outside.BANK_NO,
    bankShortName: info.ZH_SIMPLE_NAME,
    bankName: info.BANK_NAME,
    bankCode: info.BANK_SIMPLE_NAME,
    certNo: info.REALIDCARD_NO,
    certNoEncrypted: info.IDCARD_NO,
    cgbFlag: Number(info.TTLFLAG),
    setTradePassword: info.TRANS_PASSWORD ? 1 : 0,
    riskType: info.RISK_TYPE,
    riskTypeName: riskTypeNames[info.RISK_TYPE ?? ''] ?? '',
    isAutoInvest: info.IS_AUTO_INVEST,
    investLimit: info.RISK_TYPE ? toInvestLimit(info, now) : undefined,
    labelList: shopManager ? info.LABEL_LIST?.map(toLabel) : undefined,
    hasVQQX: Number(info.hasVQQX) === 1,
    hasTechComSign: Number(info.hasTechComSign) === 1,
    permissions: [],
  }
}

function withoutNulls(members: UserInfoMembers): UserInfoMembers {
  return Object.fromEntries(Object.entries(members).filter(([, value]) => value !== null))
}

function maskPhone(phone: string): string {
  return `${phone.slice(0, 3)}****${phone.slice(7)}`
}

function toInvestLimit({ RISK_TYPE, INVEST_AMOUNT_LIMIT_MAP }: UserInfoMembers, now: Date): InvestLimit {
  const { INVEST_AMOUNT_LIMIT = 0, RISK_ENDDATE = 0 } = INVEST_AMOUNT_LIMIT_MAP?.[0] ?? {}
  const end = readDate(RISK_ENDDATE)
  return {
    investAmountLimit: INVEST_AMOUNT_LIMIT,
    riskEndDate: RISK_ENDDATE,
    riskType: RISK_TYPE ?? '',
    isExpired: end && now >= end ? true : undefined,
  }
}

function toLabel({ IS_SHOW, LABEL_CODE }: LabelReply) {
  return { isShow: IS_SHOW, labelCode: LABEL_CODE }
}

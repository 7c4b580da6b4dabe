import { useQuery } from '@tanstack/react-query'
import { ovlRequest } from '../http/client'
import type { ServerReply } from '../http/serverReply'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { useLogin } from '../store/hooks'
import { type Fields, figure, optional, paged, record, requestRecord, text } from './requestData'

const GATEWAY = '/fundmobile/mobile/service'

/** An activity of the company's with which advisors win friends. */
const toPromo = (row: Fields) => ({
  activeType: text(row.ACTIVE_TYPE),
  content: text(row.CONTENT),
  endTime: text(row.END_TIME),
  id: text(row.ID),
  /** Goes with the shared link. */
  imgUrl: text(row.IMGURL),
  inviteShow: text(row.INVITESHOW),
  isWechatImg: text(row.ISWECHATIMG),
  redirectUrl: text(row.REDIRECTURL),
  serialNum: text(row.SERIALNUM),
  startTime: text(row.START_TIME),
  title: text(row.TITLE),
  /** Shown in the app. */
  typeImg: text(row.TYPEIMG),
  url: text(row.URL),
})
export type FundPromo = ReturnType<typeof toPromo>

export async function requestFundmobilePromoList() {
  const params = { OPT: 'QUERY', SYSTEMID: '88888', SITE_PLAT: 'fund', SERVERID: 'WXFX002' }
  const { RETURN } = await ovlRequest<{ RETURN?: PagedRows | null }>({ path: GATEWAY, params })
  return paged(toPromo)(RETURN)
}

export function useQueryFundPromoList() {
  const { userId, isLogin } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.FundPromoList, userId],
    queryFn: requestFundmobilePromoList,
    enabled: isLogin,
  })
}

/** The id of the activity that runs now, or null. */
export async function requestPromoActivities(): Promise<string | null> {
  const params = { APPLICATION_SENSE: 'application2', SERVERID: '60000017' }
  const { RETURN } = await ovlRequest<{ RETURN?: PagedRows<Fields> | null }>({ path: GATEWAY, params })
  return text(RETURN?.rows?.[0]?.ACTIVITE_ID) || null
}

export function useQueryPromoActivity() {
  const { userId, isLogin } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.PromoActivityId, userId],
    queryFn: requestPromoActivities,
    enabled: isLogin,
  })
}

/** The figures in an advisor's invitation. */
const readShop = record({
  /** The company's assets under management, in yuan. */
  accumulatedScale: figure,
  accumulatedRegisterUser: figure,
  /** The day up to which both are counted. */
  tuijianDataDeadline: text,
  /** The advisor's days with the company. */
  REGIST_DAYS: figure,
  SHOP_NAME: text,
})
export type ShopLoginInfo = ReturnType<typeof readShop>

export const requestFriendInviteQrCode = async (params: { SERIALNUM: string }) =>
  readShop(await requestRecord('/wd/WdCustomer/shopLoginInfo', params))

const isOn = (sent: unknown) => sent === 1
/** The messages that the servers send the advisor by WeChat. */
const readFlags = record({
  /** New users. */
  RE_FLAG: isOn,
  /** First bank cards. */
  BK_FLAG: isOn,
  /** Investments. */
  DT_FLAG: isOn,
  /** The monthly fee. */
  YJ_FLAG: isOn,
})
export type MessageSettingFlags = ReturnType<typeof readFlags>
export type MessageFlag = keyof MessageSettingFlags

export async function requestMessageSetting() {
  const { RETURN } = await ovlRequest<{ RETURN?: object | null }>({ path: GATEWAY, params: { SERVERID: 'SHOP0002' } })
  return optional(readFlags)(RETURN)
}

export function useMessageSetting() {
  const { userId, isLogin } = useLogin()
  return useRecord({
    queryKey: [QueryKeys.MessageSetting, userId],
    queryFn: requestMessageSetting,
    save: updateMessageSetting,
    enabled: isLogin,
  })
}

/** Sends all settings at once. The servers know three more, which no screen offers. */
export function updateMessageSetting(setting: MessageSettingFlags | null): Promise<ServerReply> {
  const code = (flag: MessageFlag) => (setting?.[flag] ? '1' : '0')
  return ovlRequest({
    path: GATEWAY,
    params: {
      RE_FLAG: code('RE_FLAG'),
      BK_FLAG: code('BK_FLAG'),
      DT_FLAG: code('DT_FLAG'),
      TZ_FLAG: code('DT_FLAG'),
      YJ_FLAG: code('YJ_FLAG'),
      SERVERID: 'SHOP0003',
      ZB_FLAG: '0',
      TM_FLAG: '0',
    },
  })
}

import { useQuery } from '@tanstack/react-query'
import { mapValues } from 'es-toolkit/object/mapValues'
import type { Figure } from '@/platform/money'
import { ovlRequest } from '../http/client'
import type { ServerReply } from '../http/serverReply'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { useLogin } from '../store/hooks'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestRecord,
  type Texts,
  toPage,
} from './requestData'

const GATEWAY = '/fundmobile/mobile/service'

const promoFields = {
  activeType: 'ACTIVE_TYPE',
  content: 'CONTENT',
  endTime: 'END_TIME',
  id: 'ID',
  imgUrl: 'IMGURL',
  inviteShow: 'INVITESHOW',
  isWechatImg: 'ISWECHATIMG',
  redirectUrl: 'REDIRECTURL',
  serialNum: 'SERIALNUM',
  startTime: 'START_TIME',
  title: 'TITLE',
  typeImg: 'TYPEIMG',
  url: 'URL',
} as const
/** An activity of the company's with which advisors win friends; `imgUrl` goes with what is shared, `typeImg` is shown. */
export type FundPromo = Texts<keyof typeof promoFields>
type PromoReply = Reply<(typeof promoFields)[keyof FundPromo]>

export async function requestFundmobilePromoList(): Promise<Page<FundPromo>> {
  const params = { OPT: 'QUERY', SYSTEMID: '88888', SITE_PLAT: 'fund', SERVERID: 'WXFX002' }
  const { RETURN } = await ovlRequest<{ RETURN?: PagedRows<PromoReply> | null }>({ path: GATEWAY, params })
  return toPage(RETURN ?? null, (row) => mapValues(promoFields, (field) => String(row[field] ?? '')))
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
  type Activities = PagedRows<{ ACTIVITE_ID?: Figure }>
  const { RETURN } = await ovlRequest<{ RETURN?: Activities | null }>({ path: GATEWAY, params })
  const [first] = toPage(RETURN ?? null, ({ ACTIVITE_ID }) => String(ACTIVITE_ID ?? '')).rows
  return first || null
}

export function useQueryPromoActivity() {
  const { userId, isLogin } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.PromoActivityId, userId],
    queryFn: requestPromoActivities,
    enabled: isLogin,
  })
}

const shopFigures = ['accumulatedScale', 'accumulatedRegisterUser', 'REGIST_DAYS'] as const
/**
 * What an advisor's invitation tells: the company's assets under management in yuan and its users, both up to
 * `tuijianDataDeadline`, and for how many days the advisor has been with it.
 */
export type ShopLoginInfo = Figures<(typeof shopFigures)[number]> & Texts<'tuijianDataDeadline' | 'SHOP_NAME'>

export async function requestFriendInviteQrCode(params: { SERIALNUM: string }): Promise<ShopLoginInfo> {
  const reply = await requestRecord<Reply<keyof ShopLoginInfo>>('/wd/WdCustomer/shopLoginInfo', params)
  return { ...readFigures(reply, shopFigures), ...readTexts(reply, ['tuijianDataDeadline', 'SHOP_NAME']) }
}

/** Of what the servers tell the advisor by WeChat: new users, first bank cards, investments, the monthly fee. */
const messageFlags = ['RE_FLAG', 'BK_FLAG', 'DT_FLAG', 'YJ_FLAG'] as const
export type MessageFlag = (typeof messageFlags)[number]
export type MessageSettingFlags = Record<MessageFlag, boolean>

export async function requestMessageSetting(): Promise<MessageSettingFlags | null> {
  type Flags = Partial<Record<MessageFlag, unknown>>
  const { RETURN } = await ovlRequest<{ RETURN?: Flags | null }>({ path: GATEWAY, params: { SERVERID: 'SHOP0002' } })
  if (!RETURN) return null
  return Object.fromEntries(messageFlags.map((flag) => [flag, RETURN[flag] === 1])) as MessageSettingFlags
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

/** Always the whole of the settings. The servers know three more, which no screen offers. */
export function updateMessageSetting(setting: MessageSettingFlags | null): Promise<ServerReply> {
  const text = (flag: MessageFlag) => (setting?.[flag] ? '1' : '0')
  return ovlRequest({
    path: GATEWAY,
    params: {
      RE_FLAG: text('RE_FLAG'),
      BK_FLAG: text('BK_FLAG'),
      DT_FLAG: text('DT_FLAG'),
      TZ_FLAG: text('DT_FLAG'),
      YJ_FLAG: text('YJ_FLAG'),
      SERVERID: 'SHOP0003',
      ZB_FLAG: '0',
      TM_FLAG: '0',
    },
  })
}

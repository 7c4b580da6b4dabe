import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { ovlRequestCommon, ovlRequestWithJson } from '../http/client'
import type { FormValue } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { requestData } from './requestData'

type Text = string | null

/** The advisor's business card. Each flag that ends in HIDE shows its section when it is "1". */
export type PersonInfo = {
  serialnum?: Text
  USER_CNAME?: Text
  NICK_NAME?: Text
  POSITION?: Text
  PHONE_NUM?: Text
  HEAD_PIC?: Text
  /** The advisor's WeChat avatar. */
  headimgurl?: Text
  INTRODUCTION?: Text
  PIC_SERVER_ADDRESS?: Text
  PIC_LOCAL_ADDRESS?: Text
  STYLE_HIDE?: Text
  CREDENTIALS_HIDE?: Text
  SCALE_HIDE?: Text
  CUSTOMER_NUM?: Text
  /** In 万. */
  MANAGE_TOTAL?: Text
  LOGO_HIDE?: Text
  LOGO_LOCAL_ADDRESS?: Text
  LOGO_SERVER_ADDRESS?: Text
  impressionLabel?: { LABLE_ID: string | number; LABLE_NAME: string }[] | null
  credentialsList?: { credentialsName?: Text; credentialsName1?: Text; credentialsCode1?: Text }[] | null
  PersonalBusinessCardViews?: Figure
  personalBusinessCardSharingTimes?: Figure
}

export async function queryPersonInfo(): Promise<PersonInfo | null> {
  type Reply = { personInfoMap?: PersonInfo | null }
  return (await requestData<Reply>('/wd/MorningPaper/queryPersonInfo'))?.personInfoMap ?? null
}

export const useQueryPersonInfo = () => useQuery({ queryKey: [QueryKeys.QueryPersonInfo], queryFn: queryPersonInfo })

const serverFields = {
  headPic: 'HEAD_PIC',
  nickName: 'NICK_NAME',
  phoneNum: 'PHONE_NUM',
  introduction: 'INTRODUCTION',
  position: 'POSITION',
  localaddress: 'PIC_LOCAL_ADDRESS',
  serveraddress: 'PIC_SERVER_ADDRESS',
  customerNum: 'CUSTOMER_NUM',
  manageTotal: 'MANAGE_TOTAL',
  credentialsHide: 'CREDENTIALS_HIDE',
  logoHide: 'LOGO_HIDE',
  scaleHide: 'SCALE_HIDE',
  styleHide: 'STYLE_HIDE',
  logoLocalAddress: 'LOGO_LOCAL_ADDRESS',
  logoServerAddress: 'LOGO_SERVER_ADDRESS',
} as const

export type PersonInfoUpdate = { [Member in keyof typeof serverFields]?: FormValue }

/** Changes the given members of the card and leaves the others. */
export function updatePersonalInformation(card: PersonInfoUpdate) {
  const members = Object.entries(serverFields) as [keyof PersonInfoUpdate, string][]
  const params = Object.fromEntries(members.map(([member, field]) => [field, card[member]]))
  return ovlRequestCommon({ path: '/wd/MorningPaper/updatePersonInfo', params })
}

export type SocialInfo = {
  wechatQrcodeServerAddress?: Text
  wechatQrcodeLocalAddress?: Text
  tiktokId?: Text
  wechatId?: Text
  /** "1" shows the accounts on what is shared. */
  socialHide?: Text
  videoId?: Text
  publicId?: Text
}

export const requestSocialInfo = () => requestData<SocialInfo>('/wd/MorningPaper/querySocialInfoByIndex')
export const useQuerySocialInfo = () => useQuery({ queryKey: [QueryKeys.SocialInfo], queryFn: requestSocialInfo })
export const saveSocialInfo = (info: SocialInfo) => requestData('/wd/MorningPaper/saveSocialInfo', info)

/** Saves which labels describe the advisor: all of them, as JSON text. */
export async function doUpdateImpressionLabel({ datas }: { datas: string }): Promise<unknown> {
  const path = '/fundmobile/rest/wd/impressionlabel/addDeleteImpressionLabel'
  return (await ovlRequestWithJson({ path, params: { datas: JSON.parse(datas) } })).data ?? null
}

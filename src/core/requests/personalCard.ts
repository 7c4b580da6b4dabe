import { mapKeys } from 'es-toolkit/object/mapKeys'
import { mapValues } from 'es-toolkit/object/mapValues'
import { pickBy } from 'es-toolkit/object/pickBy'
import { ovlRequestCommon, ovlRequestWithJson } from '../http/client'
import { queryClient } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { count, list, optional, record, requestData, text } from './requestData'

/** The servers write "null" where a card lacks something. */
const cardText = (sent: string | null) => (sent === 'null' ? '' : text(sent))
/** "1" shows the section. For some that are hidden the servers send nothing at all. */
const shown = (sent: string | number | null): string => (text(sent) === '1' ? '1' : '0')

/** The advisor's business card. */
const readCard = record({
  serialnum: cardText,
  USER_CNAME: cardText,
  NICK_NAME: cardText,
  POSITION: cardText,
  PHONE_NUM: cardText,
  HEAD_PIC: cardText,
  /** The WeChat avatar. */
  headimgurl: cardText,
  INTRODUCTION: cardText,
  PIC_SERVER_ADDRESS: cardText,
  PIC_LOCAL_ADDRESS: cardText,
  STYLE_HIDE: shown,
  CREDENTIALS_HIDE: shown,
  SCALE_HIDE: shown,
  CUSTOMER_NUM: cardText,
  /** In 万. */
  MANAGE_TOTAL: cardText,
  LOGO_HIDE: shown,
  LOGO_LOCAL_ADDRESS: cardText,
  LOGO_SERVER_ADDRESS: cardText,
  impressionLabel: list(record({ LABLE_ID: text, LABLE_NAME: text })),
  credentialsList: list(record({ credentialsName: text, credentialsName1: text, credentialsCode1: text })),
  /** Counts how often friends saw the card. */
  PersonalBusinessCardViews: count,
  /** Counts how often it was shared. */
  personalBusinessCardSharingTimes: count,
})
export type PersonInfo = ReturnType<typeof readCard>

const readReply = record({ personInfoMap: optional(readCard) })
export const queryPersonInfo = async () =>
  readReply(await requestData('/wd/MorningPaper/queryPersonInfo')).personInfoMap

export const usePersonInfo = () =>
  useRecord({ queryKey: [QueryKeys.QueryPersonInfo], queryFn: queryPersonInfo, save: savePersonInfo })

/** The members that an advisor may change, with the servers' names for them. */
const savedFields = {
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
export type PersonInfoUpdate = Partial<Record<keyof typeof savedFields, string>>

type SentCard = Partial<Record<(typeof savedFields)[keyof typeof savedFields], string>>
const toFields = (update: PersonInfoUpdate): SentCard => mapKeys(update, (_text, name) => savedFields[name])

const toUpdate = (card: PersonInfo | null): PersonInfoUpdate =>
  card ? mapValues(savedFields, (field) => card[field]) : {}
/** The card as it will be with the changes. */
export const toChangedCard = (card: PersonInfo, changes: PersonInfoUpdate) => ({ ...card, ...toFields(changes) })

/** The server takes a card as a whole. */
function savePersonInfo(card: PersonInfo | null, before: PersonInfo | null) {
  const stored = toUpdate(before)
  return updatePersonalInformation(pickBy(toUpdate(card), (text, name) => text !== '' || text !== stored[name]))
}

/** Changes the given members of the card and leaves the others. */
export const updatePersonalInformation = (card: PersonInfoUpdate) =>
  ovlRequestCommon({ path: '/wd/MorningPaper/updatePersonInfo', params: toFields(card) })

const readSocial = record({
  wechatQrcodeServerAddress: text,
  wechatQrcodeLocalAddress: text,
  tiktokId: text,
  wechatId: text,
  /** "1" shows the accounts on shared material. */
  socialHide: shown,
  videoId: text,
  publicId: text,
})
export type SocialInfo = ReturnType<typeof readSocial>

export const requestSocialInfo = async () => readSocial(await requestData('/wd/MorningPaper/querySocialInfoByIndex'))
export const saveSocialInfo = (info: SocialInfo) => requestData('/wd/MorningPaper/saveSocialInfo', info)
export const useSocialInfo = () =>
  useRecord({ queryKey: [QueryKeys.SocialInfo], queryFn: requestSocialInfo, save: saveSocialInfo })

/** A label that may describe the advisor; one with `status` 1 does. It goes back to the server as it came, but for that. */
export type ImpressionLabelRecord = { ID: string | number; LABLE_NAME: string; LABLE_TYPE: number; status: number }

export const requestImpressionLabels = async () =>
  (await requestData<ImpressionLabelRecord[]>('/wd/impressionlabel/showImpressionLabelEdit')) ?? []
export const saveImpressionLabels = (datas: Partial<ImpressionLabelRecord>[]) =>
  ovlRequestWithJson({ path: '/fundmobile/rest/wd/impressionlabel/addDeleteImpressionLabel', params: { datas } })

export const useImpressionLabels = () =>
  useRecord({
    queryKey: [QueryKeys.ImpressionLabels],
    queryFn: requestImpressionLabels,
    async save(datas) {
      await saveImpressionLabels(datas)
      // The card shows them.
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.QueryPersonInfo] })
    },
  })

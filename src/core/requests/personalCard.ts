import { mapKeys } from 'es-toolkit/object/mapKeys'
import { mapValues } from 'es-toolkit/object/mapValues'
import { pickBy } from 'es-toolkit/object/pickBy'
import { readFigure } from '@/platform/money'
import { ovlRequestCommon, ovlRequestWithJson } from '../http/client'
import { queryClient } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { type Reply, readTexts, requestData, type Texts } from './requestData'

const cardTexts = [
  'serialnum',
  'USER_CNAME',
  'NICK_NAME',
  'POSITION',
  'PHONE_NUM',
  'HEAD_PIC',
  'headimgurl',
  'INTRODUCTION',
  'PIC_SERVER_ADDRESS',
  'PIC_LOCAL_ADDRESS',
  'STYLE_HIDE',
  'CREDENTIALS_HIDE',
  'SCALE_HIDE',
  'CUSTOMER_NUM',
  'MANAGE_TOTAL',
  'LOGO_HIDE',
  'LOGO_LOCAL_ADDRESS',
  'LOGO_SERVER_ADDRESS',
] as const
const labelTexts = ['LABLE_ID', 'LABLE_NAME'] as const
const credentialTexts = ['credentialsName', 'credentialsName1', 'credentialsCode1'] as const

/**
 * The advisor's business card. Each flag that ends in HIDE shows its section when it is "1". `headimgurl` is the WeChat
 * avatar, `MANAGE_TOTAL` in 万; the last two count how often friends saw the card and how often it was shared.
 */
export type PersonInfo = Texts<(typeof cardTexts)[number]> & {
  impressionLabel: Texts<(typeof labelTexts)[number]>[]
  credentialsList: Texts<(typeof credentialTexts)[number]>[]
  PersonalBusinessCardViews: number
  personalBusinessCardSharingTimes: number
}

type CardReply = Reply<Exclude<keyof PersonInfo, 'impressionLabel' | 'credentialsList'>> & {
  impressionLabel?: Reply<(typeof labelTexts)[number]>[] | null
  credentialsList?: Reply<(typeof credentialTexts)[number]>[] | null
}

export async function queryPersonInfo(): Promise<PersonInfo | null> {
  const data = await requestData<{ personInfoMap?: CardReply | null }>('/wd/MorningPaper/queryPersonInfo')
  const card = data?.personInfoMap
  if (!card) return null
  return {
    ...tidy(readTexts(card, cardTexts)),
    impressionLabel: (card.impressionLabel ?? []).map((row) => readTexts(row, labelTexts)),
    credentialsList: (card.credentialsList ?? []).map((row) => readTexts(row, credentialTexts)),
    PersonalBusinessCardViews: readFigure(card.PersonalBusinessCardViews) ?? 0,
    personalBusinessCardSharingTimes: readFigure(card.personalBusinessCardSharingTimes) ?? 0,
  }
}

export const usePersonInfo = () =>
  useRecord({ queryKey: [QueryKeys.QueryPersonInfo], queryFn: queryPersonInfo, save: savePersonInfo })

/** The servers write "null" where a card lacks something, and nothing at all for some sections that are hidden. */
function tidy<Card extends Record<string, string>>(card: Card): Card {
  const tidied = ([name, text]: [string, string]) => {
    if (name.endsWith('_HIDE')) return [name, text === '1' ? '1' : '0']
    return [name, text === 'null' ? '' : text]
  }
  return Object.fromEntries(Object.entries(card).map(tidied))
}

/** What an advisor may change, with the servers' names for it. */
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

type Fields = Partial<Texts<(typeof savedFields)[keyof typeof savedFields]>>
const toFields = (update: PersonInfoUpdate): Fields => mapKeys(update, (_text, name) => savedFields[name])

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

const socialTexts = [
  'wechatQrcodeServerAddress',
  'wechatQrcodeLocalAddress',
  'tiktokId',
  'wechatId',
  'socialHide',
  'videoId',
  'publicId',
] as const
/** `socialHide` "1" shows the accounts on what is shared. */
export type SocialInfo = Texts<(typeof socialTexts)[number]>

const requestSocialInfo = async () =>
  readTexts((await requestData<Reply<keyof SocialInfo>>('/wd/MorningPaper/querySocialInfoByIndex')) ?? {}, socialTexts)
export const useSocialInfo = () =>
  useRecord({
    queryKey: [QueryKeys.SocialInfo],
    queryFn: requestSocialInfo,
    save: (info) => requestData('/wd/MorningPaper/saveSocialInfo', info),
  })

/** A label that may describe the advisor; one with `status` 1 does. It goes back to the server as it came, but for that. */
export type ImpressionLabelRecord = { ID: string | number; LABLE_NAME: string; LABLE_TYPE: number; status: number }

export const useImpressionLabels = () =>
  useRecord({
    queryKey: [QueryKeys.ImpressionLabels],
    queryFn: async () =>
      (await requestData<ImpressionLabelRecord[]>('/wd/impressionlabel/showImpressionLabelEdit')) ?? [],
    async save(datas) {
      await ovlRequestWithJson({
        path: '/fundmobile/rest/wd/impressionlabel/addDeleteImpressionLabel',
        params: { datas },
      })
      // The card shows them.
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.QueryPersonInfo] })
    },
  })

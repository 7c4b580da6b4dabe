import { useQuery } from '@tanstack/react-query'
import { readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Reply, readTexts, requestData, type Texts } from './requestData'

/** The business school's account to which the advisor's gold coins go; null while none is bound. */
export type SchoolAccount = { account: string; nickName: string }
export type SchoolBindInfo = { school: SchoolAccount | null }

type BindReply = {
  bindingBizcollege?: number | string | null
  item?: { bizcollegeAccount?: string | null; bizcollegeNickName?: string | null } | null
}

export async function requestSchoolBindinfo(): Promise<SchoolBindInfo | null> {
  const reply = await requestData<BindReply>('/star/findBizcollegeBinding')
  if (!reply) return null
  const { bindingBizcollege, item } = reply
  const isBound = Number(bindingBizcollege) === 1
  return {
    school: isBound ? { account: item?.bizcollegeAccount ?? '', nickName: item?.bizcollegeNickName ?? '' } : null,
  }
}

export function useQuerySchoolBindinfo() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.SchoolBindinfo, userId],
    queryFn: requestSchoolBindinfo,
    enabled: isLogin,
  })
}

const coinTexts = [
  'goldGrantReason',
  'goldGrantState',
  'ratingDate',
  'bizcollegeAccount',
  'goldEffectiveDate',
  'useEffectiveDate',
] as const

/**
 * Gold coins that a rating has brought. They can be claimed until `goldEffectiveDate`, and used until `useEffectiveDate`
 * once they are. State "0" waits, "1" is granted, "2" failed, "3" ran out.
 */
export type SchoolCoinRecord = Texts<(typeof coinTexts)[number]> & { grantGoldNum: number }

export async function requestSchoolCoinList(): Promise<SchoolCoinRecord[] | null> {
  const reply = await requestData<{ rows?: Reply<keyof SchoolCoinRecord>[] | null }>('/star/lcsGiftsRecordList')
  return (
    reply?.rows?.map((row) => ({ ...readTexts(row, coinTexts), grantGoldNum: readFigure(row.grantGoldNum) ?? 0 })) ??
    null
  )
}

export function useQuerySchoolCoinList() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.SchoolCoinList, userId],
    queryFn: requestSchoolCoinList,
    enabled: isLogin,
  })
}

type SchoolPhone = { phoneNum: string }

/** Who has registered with the school under a phone number. */
export const requestSchoolUser = (params: SchoolPhone) =>
  requestData<{ nickName?: string | null }>('/star/findBizcollegeUser', params)

/** Sends a code by text message, against the one of the picture. */
export const requestSchoolBindSms = (params: SchoolPhone & { codeImg: string }) =>
  ovlRequestCommon({ path: '/star/sendCode/bindCode', params })

export const requestSchoolBind = (params: SchoolPhone & { codeImg: string; codeSms: string }) =>
  requestData('/star/bind', params)

import { useQuery } from '@tanstack/react-query'
import { ovlRequestCommon } from '../http/client'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { count, flag, list, optional, record, requestData, text } from './requestData'

/** The business school's account to which the advisor's gold coins go. */
export type SchoolAccount = { account: string; nickName: string }

const readBinding = record({
  bindingBizcollege: flag,
  item: record({ bizcollegeAccount: text, bizcollegeNickName: text }),
})
const toBindInfo = (reply: object): { school: SchoolAccount | null } => {
  const { bindingBizcollege, item } = readBinding(reply)
  return { school: bindingBizcollege ? { account: item.bizcollegeAccount, nickName: item.bizcollegeNickName } : null }
}
export type SchoolBindInfo = ReturnType<typeof toBindInfo>

export const requestSchoolBindinfo = async () => optional(toBindInfo)(await requestData('/star/findBizcollegeBinding'))

export function useQuerySchoolBindinfo() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.SchoolBindinfo, userId],
    queryFn: requestSchoolBindinfo,
    enabled: isLogin,
  })
}

/** Gold coins that a rating has brought. */
const readCoins = record({
  goldGrantReason: text,
  /** "0" waits, "1" is granted, "2" failed, "3" ran out. */
  goldGrantState: text,
  ratingDate: text,
  bizcollegeAccount: text,
  /** The last day to claim them. */
  goldEffectiveDate: text,
  /** The last day to use them, once they are claimed. */
  useEffectiveDate: text,
  grantGoldNum: count,
})
export type SchoolCoinRecord = ReturnType<typeof readCoins>

const readCoinList = record({ rows: optional(list(readCoins)) })
export const requestSchoolCoinList = async () => readCoinList(await requestData('/star/lcsGiftsRecordList')).rows

export function useQuerySchoolCoinList() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.SchoolCoinList, userId],
    queryFn: requestSchoolCoinList,
    enabled: isLogin,
  })
}

type SchoolPhone = { phoneNum: string }

/** The user whom the school knows under a phone number. */
export const requestSchoolUser = (params: SchoolPhone) =>
  requestData<{ nickName?: string | null }>('/star/findBizcollegeUser', params)

/** Sends a code by text message, against the one of the picture. */
export const requestSchoolBindSms = (params: SchoolPhone & { codeImg: string }) =>
  ovlRequestCommon({ path: '/star/sendCode/bindCode', params })

export const requestSchoolBind = (params: SchoolPhone & { codeImg: string; codeSms: string }) =>
  requestData('/star/bind', params)

import type { Figure } from '@/platform/money'
import type { FapAssessWarn } from '../store/slices/fapExamineDetailById'
import { type Reply, requestData } from './requestData'

// Figures stay as they are sent: the number 0 stands for what isn't known, the text "0" for nothing.

/** Null for an advisor who is not being assessed. */
export const requestFapAssessWarn = () => requestData<FapAssessWarn>('/wd/achievements/fapAssessWarn')

export type IntelligentAssessment = Reply<
  | 'checkStatus'
  | 'checkEndedTime'
  | 'poInvestCustomerCount'
  | 'cunliangCustomerCount'
  | 'lcRate'
  | 'activationCount'
  | 'activationDate'
>

export const requestOnlinestoreAssessment = () =>
  requestData<IntelligentAssessment>('/wd/achievements/intelligentAssessment')

/** A month's trades of the advisor's friends, in yuan. */
export type FapScoreMonth = Reply<'DATA_DATE' | 'STANDARD_AMOUNT'>

/** The latest month first. */
export const requestFapMyScore = async () => (await requestData<FapScoreMonth[]>('/wd/achievements/fapMyScore')) ?? []

export type MonthAddCustomerLists = {
  customerTradingList: Reply<'userName' | 'fhuoAmountMonthZb' | 'smStamountMonth' | 'allAmountMonth'>[]
  customerNotTradingList: Reply<'userName' | 'totalAmount' | 'latestInvestDateStr'>[]
}

/** Which friends traded in a month ("2030.05"), and which did not. Amounts are in yuan. */
export async function requestMonthAddCoustomerList(month: string): Promise<MonthAddCustomerLists> {
  type Lists = { [name in keyof MonthAddCustomerLists]?: MonthAddCustomerLists[name] | null }
  const lists = await requestData<Lists>('/wd/achievements/fapAccountList', { month })
  return {
    customerTradingList: lists?.customerTradingList ?? [],
    customerNotTradingList: lists?.customerNotTradingList ?? [],
  }
}

/** How the advisor's department stands; amounts in ten thousand yuan, as the server sends them. */
export type FaotAuthority = {
  FAOTWarningFlag?: unknown
  currentLevel?: string
  checkState?: string
  checkInvestAmount?: Figure
  checkPaum?: Figure
  allInvestAmountMonth?: Figure
}

export const requestFAOTAuthority = () => requestData<FaotAuthority>('/wd/FAOTAssessmentWarning/queryFAOTAuthority')

export type DepartmentMember = Reply<
  | 'lcsName'
  | 'ruzhiDate'
  | 'fapPosition'
  | 'lcsAllInvestAmountMonth'
  | 'lcsAllInvestAmountMonthStandard'
  | 'fapProperty'
>

/** A department before its next assessment; amounts in ten thousand yuan, rates as fractions. */
export type AssessmentWarningInfo = Reply<
  | 'shopmngName'
  | 'currentLevel'
  | 'nextLevel'
  | 'nextCheckDate'
  | 'fapNumCurrent'
  | 'activeFapNumMonth'
  | 'activeFapNumMonthRate'
  | 'checkInvestAmount'
  | 'currentInvestStandard'
  | 'checkInvestAmountRate'
  | 'checkPaum'
  | 'currentPaumStandard'
  | 'checkPaumRate'
  | 'allInvestAmountMonth'
  | 'allInvestAmountMonthStandard'
  | 'allInvestAmountMonthRate'
> & {
  managementList?: Reply<'areaName' | 'teamName'>[] | null
  lcsList?: DepartmentMember[] | null
}

export const requestAssessmentWarningInfo = () =>
  requestData<AssessmentWarningInfo>('/wd/FAOTAssessmentWarning/queryAssessmentWarningInfo')

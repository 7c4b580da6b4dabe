import type { Figure } from '@/platform/money'
import type { FapAssessWarn } from '../store/slices/fapExamineDetailById'
import { requestData } from './requestData'

// Figures stay as they are sent: the number 0 stands for an unknown one, the text "0" for nothing.

/** Null for an advisor who is not being assessed. */
export const requestFapAssessWarn = () => requestData<FapAssessWarn>('/wd/achievements/fapAssessWarn')

export type IntelligentAssessment = {
  checkStatus?: Figure
  checkEndedTime?: Figure
  poInvestCustomerCount?: Figure
  cunliangCustomerCount?: Figure
  lcRate?: Figure
  activationCount?: Figure
  activationDate?: Figure
}

export const requestOnlinestoreAssessment = () =>
  requestData<IntelligentAssessment>('/wd/achievements/intelligentAssessment')

/** A month's trades of the advisor's friends, in yuan. */
export type FapScoreMonth = { DATA_DATE?: Figure; STANDARD_AMOUNT?: Figure }

/** The latest month first. */
export const requestFapMyScore = async () => (await requestData<FapScoreMonth[]>('/wd/achievements/fapMyScore')) ?? []

/** Amounts in yuan. */
export type MonthAddCustomerLists = {
  customerTradingList: {
    userName?: Figure
    fhuoAmountMonthZb?: Figure
    smStamountMonth?: Figure
    allAmountMonth?: Figure
  }[]
  customerNotTradingList: { userName?: Figure; totalAmount?: Figure; latestInvestDateStr?: Figure }[]
}

/** The friends who traded in a month ("2030.05"), and those who did not. */
export async function requestMonthAddCoustomerList(month: string): Promise<MonthAddCustomerLists> {
  const lists = await requestData<Partial<MonthAddCustomerLists>>('/wd/achievements/fapAccountList', { month })
  return {
    customerTradingList: lists?.customerTradingList ?? [],
    customerNotTradingList: lists?.customerNotTradingList ?? [],
  }
}

/** The state of the advisor's department; amounts in ten thousand yuan, as the server sends them. */
export type FaotAuthority = {
  FAOTWarningFlag?: unknown
  currentLevel?: string
  checkState?: string
  checkInvestAmount?: Figure
  checkPaum?: Figure
  allInvestAmountMonth?: Figure
}

export const requestFAOTAuthority = () => requestData<FaotAuthority>('/wd/FAOTAssessmentWarning/queryFAOTAuthority')

export type DepartmentMember = {
  lcsName?: Figure
  ruzhiDate?: Figure
  fapPosition?: Figure
  lcsAllInvestAmountMonth?: Figure
  lcsAllInvestAmountMonthStandard?: Figure
  fapProperty?: Figure
}

/** A department before its next assessment; amounts in ten thousand yuan, rates as fractions. */
export type AssessmentWarningInfo = {
  shopmngName?: Figure
  currentLevel?: Figure
  nextLevel?: Figure
  nextCheckDate?: Figure
  fapNumCurrent?: Figure
  activeFapNumMonth?: Figure
  activeFapNumMonthRate?: Figure
  checkInvestAmount?: Figure
  currentInvestStandard?: Figure
  checkInvestAmountRate?: Figure
  checkPaum?: Figure
  currentPaumStandard?: Figure
  checkPaumRate?: Figure
  allInvestAmountMonth?: Figure
  allInvestAmountMonthStandard?: Figure
  allInvestAmountMonthRate?: Figure
  managementList?: { areaName?: Figure; teamName?: Figure }[] | null
  lcsList?: DepartmentMember[] | null
}

export const requestAssessmentWarningInfo = () =>
  requestData<AssessmentWarningInfo>('/wd/FAOTAssessmentWarning/queryAssessmentWarningInfo')

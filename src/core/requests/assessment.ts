import type { Figure } from '@/platform/money'
import type { FapAssessWarn } from '../store/slices/fapExamineDetailById'
import { requestData } from './requestData'

/** Null for an advisor who is not being assessed. */
export const requestFapAssessWarn = () => requestData<FapAssessWarn>('/wd/achievements/fapAssessWarn')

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

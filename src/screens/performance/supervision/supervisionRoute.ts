/*
 * Names the supervision screen and builds the function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const ADVISOR_SUPERVISION = 'AdvisorSupervision'
export const pushToAdvisorSupervisionScreen = pushTo(ADVISOR_SUPERVISION)

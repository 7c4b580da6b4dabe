/*
 * Names the route once and builds the function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const ASSESS_WARN = 'AssessWarn'
export const pushToAssessWarnScreen = pushTo(ASSESS_WARN)

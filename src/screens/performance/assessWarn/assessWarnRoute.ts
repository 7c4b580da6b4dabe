import { type Navigation, pushToScreen } from '@/core/navigation'

export const ASSESS_WARN = 'AssessWarn'

export function pushToAssessWarnScreen(navigation: Navigation) {
  pushToScreen(navigation, ASSESS_WARN)
}

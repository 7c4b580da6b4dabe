import { type Navigation, pushToScreen } from '@/core/navigation'

export const ADVISOR_SUPERVISION = 'AdvisorSupervision'

export function pushToAdvisorSupervisionScreen(navigation: Navigation) {
  pushToScreen(navigation, ADVISOR_SUPERVISION)
}

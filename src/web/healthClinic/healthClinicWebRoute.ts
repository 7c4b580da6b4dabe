import { type Navigation, pushToScreen } from '@/core/navigation'

export const HEALTH_CLINIC_WEB = 'HealthClinicWeb'

export type HealthClinicWebRouteParams = { uri?: string; title?: string }

/** Opens a page that is not the company's own, in a browser of few rights. */
export function pushToHealthClinicWebScreen(navigation: Navigation, params: HealthClinicWebRouteParams) {
  pushToScreen(navigation, HEALTH_CLINIC_WEB, params)
}

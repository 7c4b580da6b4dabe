import { pushTo } from '@/core/navigation'

export const HEALTH_CLINIC_WEB = 'HealthClinicWeb'

export type HealthClinicWebRouteParams = { uri?: string; title?: string }

/** Opens a page of another company in a browser with few rights. */
export const pushToHealthClinicWebScreen = pushTo<HealthClinicWebRouteParams>(HEALTH_CLINIC_WEB)

import { pushTo } from '@/core/navigation'

export const HEALTH_CLINIC_WEB = 'HealthClinicWeb'

export type HealthClinicWebRouteParams = { uri?: string; title?: string }

/** Opens a page that is not the company's own, in a browser of few rights. */
export const pushToHealthClinicWebScreen = pushTo<HealthClinicWebRouteParams>(HEALTH_CLINIC_WEB)

import { type Navigation, pushToScreen } from '@/core/navigation'

export const PARTNER_STUDIO = 'PartnerStudio'

export function pushToPartnerStudioScreen(navigation: Navigation) {
  pushToScreen(navigation, PARTNER_STUDIO)
}

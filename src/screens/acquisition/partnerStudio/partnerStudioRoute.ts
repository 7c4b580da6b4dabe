import { type Navigation, pushToScreen } from '@/core/navigation'
import type { StudioFigures } from './retention'

export const PARTNER_STUDIO = 'PartnerStudio'
export const PARTNER_STUDIO_DETAIL = 'PartnerStudioDetail'

export function pushToPartnerStudioScreen(navigation: Navigation) {
  pushToScreen(navigation, PARTNER_STUDIO)
}

export function pushToPartnerStudioDetailScreen(navigation: Navigation, studio: StudioFigures) {
  pushToScreen(navigation, PARTNER_STUDIO_DETAIL, studio)
}

/*
 * Names the studio screens and builds their openers; the detail screen gets its totals from the
 * caller.
 */
import { pushTo } from '@/core/navigation'
import type { StudioFigures } from './retention'

export const PARTNER_STUDIO = 'PartnerStudio'
export const PARTNER_STUDIO_DETAIL = 'PartnerStudioDetail'
export const pushToPartnerStudioScreen = pushTo(PARTNER_STUDIO)
export const pushToPartnerStudioDetailScreen = pushTo<StudioFigures>(PARTNER_STUDIO_DETAIL)

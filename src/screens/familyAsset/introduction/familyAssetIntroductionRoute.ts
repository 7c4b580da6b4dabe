import { type Navigation, pushToScreen } from '@/core/navigation'

export const FAMILY_ASSET_INTRODUCTION = 'FamilyAssetIntroduction'

export type FamilyAssetIntroductionParams = {
  age?: number | null
  /** Goes to the stages of life at once. */
  isScroll?: boolean
}

export function pushToFamilyAssetIntroductionScreen(navigation: Navigation, params: FamilyAssetIntroductionParams) {
  pushToScreen(navigation, FAMILY_ASSET_INTRODUCTION, params)
}

/*
 * Names the introduction screen and ties its optional parameters to the function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const FAMILY_ASSET_INTRODUCTION = 'FamilyAssetIntroduction'

export type FamilyAssetIntroductionParams = {
  age?: number | null
  /** Scrolls to the stages of life. */
  isScroll?: boolean
}

export const pushToFamilyAssetIntroductionScreen = pushTo<FamilyAssetIntroductionParams>(FAMILY_ASSET_INTRODUCTION)

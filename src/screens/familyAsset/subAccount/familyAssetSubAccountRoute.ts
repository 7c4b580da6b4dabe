/*
 * Names the sub-account screen and ties its one required parameter, the whole theme, to the
 * function that opens it.
 */
import { pushTo } from '@/core/navigation'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'

export const FAMILY_ASSET_SUB_ACCOUNT = 'FamilyAssetSubAccount'

export type FamilyAssetSubAccountParams = { accountTheme: FamilyAssetTheme }

export const pushToFamilyAssetSubAccountScreen = pushTo<FamilyAssetSubAccountParams>(FAMILY_ASSET_SUB_ACCOUNT)

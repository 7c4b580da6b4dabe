import { type Navigation, pushToScreen } from '@/core/navigation'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'

export const FAMILY_ASSET_SUB_ACCOUNT = 'FamilyAssetSubAccount'

export type FamilyAssetSubAccountParams = { accountTheme: FamilyAssetTheme }

export function pushToFamilyAssetSubAccountScreen(navigation: Navigation, params: FamilyAssetSubAccountParams) {
  pushToScreen(navigation, FAMILY_ASSET_SUB_ACCOUNT, params)
}

import { type Navigation, pushToScreen } from '@/core/navigation'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'

export type FamilyAssetSubAccountParams = { accountTheme: FamilyAssetTheme }

export function pushToFamilyAssetSubAccountScreen(navigation: Navigation, params: FamilyAssetSubAccountParams) {
  pushToScreen(navigation, 'FamilyAssetSubAccount', params)
}

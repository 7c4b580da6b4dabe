import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'

export const FAMILY_ASSET_ACCOUNT = 'FamilyAssetAccount'

export type FamilyAssetAccountParams = { custAsset: CustomerFamilyAsset }

export function pushToFamilyAssetAccountScreen(navigation: Navigation, params: FamilyAssetAccountParams) {
  pushToScreen(navigation, FAMILY_ASSET_ACCOUNT, params)
}

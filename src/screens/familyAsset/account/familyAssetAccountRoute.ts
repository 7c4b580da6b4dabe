import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'

export type FamilyAssetAccountParams = { custAsset: CustomerFamilyAsset }

export function pushToFamilyAssetAccountScreen(navigation: Navigation, params: FamilyAssetAccountParams) {
  pushToScreen(navigation, 'FamilyAssetAccount', params)
}

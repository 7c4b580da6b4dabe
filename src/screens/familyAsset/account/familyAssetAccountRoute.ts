/*
 * Names the account screen and types its push helper, so a caller must supply the friend's assets.
 */
import { pushTo } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'

export const FAMILY_ASSET_ACCOUNT = 'FamilyAssetAccount'

export type FamilyAssetAccountParams = { custAsset: CustomerFamilyAsset }

export const pushToFamilyAssetAccountScreen = pushTo<FamilyAssetAccountParams>(FAMILY_ASSET_ACCOUNT)

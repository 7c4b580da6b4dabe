import { pushTo } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'
import type { CategoryDiagnosisResult } from './diagnosisRules'

export const ASSET_DIAGNOSIS_RESULT = 'AssetDiagnosisResult'

export type AssetDiagnosisResultParams = {
  custAsset: CustomerFamilyAsset
  /** The part of the account that the screen is about. */
  accountTheme: FamilyAssetTheme
  /** Of steady growth and of returns. */
  wjParsedResult: CategoryDiagnosisResult
  zqParsedResult: CategoryDiagnosisResult
}

export const pushToAssetDiagnosisResultScreen = pushTo<AssetDiagnosisResultParams>(ASSET_DIAGNOSIS_RESULT)

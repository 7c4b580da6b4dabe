import { pushTo } from '@/core/navigation'
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'
import type { CategoryDiagnosisResult } from './diagnosisRules'

export const ASSET_DIAGNOSIS_RESULT = 'AssetDiagnosisResult'

export type AssetDiagnosisResultParams = {
  custAsset: CustomerFamilyAsset
  /** The part of the account that is shown. */
  accountTheme: FamilyAssetTheme
  /** The results for steady growth and for returns. */
  wjParsedResult: CategoryDiagnosisResult
  zqParsedResult: CategoryDiagnosisResult
}

export const pushToAssetDiagnosisResultScreen = pushTo<AssetDiagnosisResultParams>(ASSET_DIAGNOSIS_RESULT)

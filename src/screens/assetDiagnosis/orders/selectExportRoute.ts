import { pushTo } from '@/core/navigation'
import type { OrderParams } from './viewOrderRoute'

export const ASSETS_DIAGNOSE_SELECT_EXPORT = 'AssetsDiagnoseSelectExport'
export const pushToAssetsDiagnoseSelectExportScreen = pushTo<OrderParams>(ASSETS_DIAGNOSE_SELECT_EXPORT)

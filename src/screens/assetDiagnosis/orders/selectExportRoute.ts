import { type Navigation, pushToScreen } from '@/core/navigation'
import type { OrderParams } from './viewOrderRoute'

export const ASSETS_DIAGNOSE_SELECT_EXPORT = 'AssetsDiagnoseSelectExport'

export function pushToAssetsDiagnoseSelectExportScreen(navigation: Navigation, params: OrderParams) {
  pushToScreen(navigation, ASSETS_DIAGNOSE_SELECT_EXPORT, params)
}

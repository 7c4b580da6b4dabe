import { type Navigation, returnToScreen } from '@/core/navigation'

export const ASSETS_DIAGNOSE_INSPECT_ORDER = 'AssetsDiagnoseInspectOrder'

/** Order lists that are open already come back. */
export function pushToAssetsDiagnoseInspectOrderScreen(navigation: Navigation) {
  returnToScreen(navigation, ASSETS_DIAGNOSE_INSPECT_ORDER)
}

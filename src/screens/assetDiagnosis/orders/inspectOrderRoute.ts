import { type Navigation, returnToScreen } from '@/core/navigation'

export const ASSETS_DIAGNOSE_INSPECT_ORDER = 'AssetsDiagnoseInspectOrder'

/** Returns to the order lists if they are open already. */
export function pushToAssetsDiagnoseInspectOrderScreen(navigation: Navigation) {
  returnToScreen(navigation, ASSETS_DIAGNOSE_INSPECT_ORDER)
}

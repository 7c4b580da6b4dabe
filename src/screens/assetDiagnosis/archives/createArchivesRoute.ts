import { type Navigation, pushToScreen } from '@/core/navigation'

export const ASSETS_DIAGNOSE_CREATE_ARCHIVES = 'AssetsDiagnoseCreateArchives'

export function pushToAssetsDiagnoseCreateArchivesScreen(navigation: Navigation) {
  pushToScreen(navigation, ASSETS_DIAGNOSE_CREATE_ARCHIVES)
}

import { pushTo } from '@/core/navigation'

export const ASSETS_DIAGNOSE_CREATE_ARCHIVES = 'AssetsDiagnoseCreateArchives'
export const pushToAssetsDiagnoseCreateArchivesScreen = pushTo(ASSETS_DIAGNOSE_CREATE_ARCHIVES)

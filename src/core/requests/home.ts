import { ovlRequestCommon } from '../http/client'
import type { ModuleRole } from '../store/slices/moduleRoleById'

/** Which modules the signed-in advisor may use. */
export async function requestSystemModuleRole(): Promise<ModuleRole | null> {
  const { data } = await ovlRequestCommon<{ data?: ModuleRole | null }>({
    path: '/wd/system/module/role/querySystemModuleRole',
  })
  return data ?? null
}

/** `switchStatus` "1": the company shows what compliance allows only. */
export async function requestComplianceStatus(): Promise<{ switchStatus?: string } | null> {
  const { data } = await ovlRequestCommon<{ data?: { switchStatus?: string } | null }>({
    path: '/wd/complianceManagement/getComplianceSwitchStatus',
  })
  return data ?? null
}

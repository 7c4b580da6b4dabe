import type { ModuleRole } from '../store/slices/moduleRoleById'
import { requestData } from './requestData'

/** Which modules the signed-in advisor may use. */
export const requestSystemModuleRole = () => requestData<ModuleRole>('/wd/system/module/role/querySystemModuleRole')

/** `switchStatus` "1": the company shows what compliance allows only. */
export const requestComplianceStatus = () =>
  requestData<{ switchStatus?: string }>('/wd/complianceManagement/getComplianceSwitchStatus')

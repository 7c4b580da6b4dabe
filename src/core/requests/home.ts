import type { ModuleRole } from '../store/slices/moduleRoleById'
import { requestData } from './requestData'

/** The modules that the signed-in advisor may use. */
export const requestSystemModuleRole = () => requestData<ModuleRole>('/wd/system/module/role/querySystemModuleRole')

type ComplianceStatus = {
  /** "1": the company shows only the contents that compliance allows. */
  switchStatus?: string
}
export const requestComplianceStatus = () =>
  requestData<ComplianceStatus>('/wd/complianceManagement/getComplianceSwitchStatus')

import { entryReducer } from './reducers'

/** Modules that the server has enabled for an advisor. Only "1" means enabled. */
export type ModuleRole = {
  /** Whether the advisor may use Miravo's plans. */
  hasVQQX?: string
  /** Whether the advisor has to sign a contract with the group's technology company. */
  hasTechComSign?: string
}

export const SET_MODULE_ROLE_BY_ID = 'SET_MODULE_ROLE_BY_ID'
export const setModuleRoleById = (userId: string, module: ModuleRole) => ({
  type: SET_MODULE_ROLE_BY_ID,
  userId,
  module,
})
export const moduleRoleById = entryReducer(
  SET_MODULE_ROLE_BY_ID,
  ({ userId, module }: ReturnType<typeof setModuleRoleById>) => [userId, module],
)

import { entryReducer } from './reducers'

/** Modules that the server opens to an advisor: "1" means yes, anything else no. */
export type ModuleRole = {
  /** May plan with Miravo. */
  hasVQQX?: string
  /** Is to sign with the group's technology company. */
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

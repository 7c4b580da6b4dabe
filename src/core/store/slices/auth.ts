import { valueReducer } from './reducers'

/** Decides which screens exist: the splash screen, those for signing in, or those for signed-in advisors. */
export type Auth = 'splashing' | 'unlogin' | 'logined'

export const UPDATE_AUTH = 'UPDATE_AUTH'
export const updateAuth = (auth: Auth) => ({ type: UPDATE_AUTH, auth })
export const authReducer = valueReducer(
  UPDATE_AUTH,
  (action: ReturnType<typeof updateAuth>) => action.auth,
  'splashing',
)

import { valueReducer } from './reducers'

/** Decides which screens there are: the start, the sign-in or the work ones. */
export type Auth = 'splashing' | 'unlogin' | 'logined'

export const UPDATE_AUTH = 'UPDATE_AUTH'
export const updateAuth = (auth: Auth) => ({ type: UPDATE_AUTH, auth })
export const authReducer = valueReducer(
  UPDATE_AUTH,
  (action: ReturnType<typeof updateAuth>) => action.auth,
  'splashing',
)

import { entryReducer } from './reducers'

/** `signPassed` is true when the advisor has no agreement left to sign. The main tabs may show their popups then. */
export type MainPopupGate = { signPassed: boolean }

export const UPDATE_MAIN_POPUP = 'UPDATE_MAIN_POPUP'
export const updateMainPopup = (userId: string, data: MainPopupGate) => ({ type: UPDATE_MAIN_POPUP, userId, data })
export const mainPopup = entryReducer(UPDATE_MAIN_POPUP, ({ userId, data }: ReturnType<typeof updateMainPopup>) => [
  userId,
  data,
])

/*
 * Keeps the message settings by user. The reducer doesn't merge them, so a change of one setting
 * must carry all the others too.
 */
import { entryReducer } from './reducers'

export const SET_MESSAGE_SETTINGS_BY_ID = 'SET_MESSAGE_SETTINGS_BY_ID'
export const setMessageSettingsById = (userId: string, messageSettings: Record<string, unknown>) => ({
  type: SET_MESSAGE_SETTINGS_BY_ID,
  userId,
  messageSettings,
})
export const messageSettingById = entryReducer(
  SET_MESSAGE_SETTINGS_BY_ID,
  ({ userId, messageSettings }: ReturnType<typeof setMessageSettingsById>) => [userId, messageSettings],
)

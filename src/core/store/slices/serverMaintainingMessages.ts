/*
 * Holds the two maintenance messages, both empty at the start. An action replaces both, so to take
 * back only one, pass it as an empty text and repeat the other.
 */
import { valueReducer } from './reducers'

/** An empty text means that no message is shown. */
export type ServerMaintainingMessages = { tipMessage: string; blockMessage: string }

export const SET_SERVER_MAINTAINING_MESSAGES = 'SET_SERVER_MAINTAINING_MESSAGES'
export const setServerMaintainingMessages = (messages: ServerMaintainingMessages) => ({
  type: SET_SERVER_MAINTAINING_MESSAGES,
  messages,
})
export const serverMaintainingMessages = valueReducer(
  SET_SERVER_MAINTAINING_MESSAGES,
  (action: ReturnType<typeof setServerMaintainingMessages>) => action.messages,
  { tipMessage: '', blockMessage: '' },
)

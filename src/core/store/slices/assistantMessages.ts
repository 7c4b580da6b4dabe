import type { Reducer } from 'redux'

/** One message of the assistant's chat. Only messages read from the history have the last three members. */
export type AssistantMessage = {
  type: string
  data: Record<string, unknown>
  /** The time of sending in milliseconds. It is also the message's key in `assistantCounterparts`. */
  time: number
  id: number | null
  userId?: string
  history?: true
}

export const PUSH_ASSISTANT_MESSAGE = 'PUSH_ASSISTANT_MESSAGE'
export const CONCAT_ASSISTANT_MESSAGE = 'CONCAT_ASSISTANT_MESSAGE'
export const CLEAR_ASSISTANT_MESSAGE = 'CLEAR_ASSISTANT_MESSAGE'
export const pushAssistantMessage = (message: AssistantMessage) => ({ type: PUSH_ASSISTANT_MESSAGE, message }) as const
export const concatAssistantMessages = (messages?: AssistantMessage[] | null) =>
  ({ type: CONCAT_ASSISTANT_MESSAGE, messages }) as const
export const clearAssistantMessage = () => ({ type: CLEAR_ASSISTANT_MESSAGE }) as const

type AssistantAction = ReturnType<
  typeof pushAssistantMessage | typeof concatAssistantMessages | typeof clearAssistantMessage
>

/** Newest first. */
export const assistantMessages: Reducer<AssistantMessage[]> = (state = [], action) => {
  const own = action as AssistantAction
  if (own.type === PUSH_ASSISTANT_MESSAGE) return [own.message, ...state]
  if (own.type === CONCAT_ASSISTANT_MESSAGE) return [...state, ...(own.messages ?? [])]
  if (own.type === CLEAR_ASSISTANT_MESSAGE) return []
  return state
}

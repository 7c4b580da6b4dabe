import type { Reducer } from 'redux'
import type { StatefulType } from '@/core/statefulType'

/** How one assistant message is shown: with its options open, and waiting, answered or failed. */
export type AssistantCounterpart = { showOptions?: boolean; stateful?: StatefulType }

export const UPDATE_ASSISTANT_COUNTERPART = 'UPDATE_ASSISTANT_COUNTERPART'
export const updateAssistantCounterpart = (time: number, counterpart: AssistantCounterpart) => ({
  type: UPDATE_ASSISTANT_COUNTERPART,
  time,
  counterpart,
})

/** By the time of the message. */
export const assistantCounterparts: Reducer<Record<number, AssistantCounterpart>> = (state = {}, action) => {
  if (action.type !== UPDATE_ASSISTANT_COUNTERPART) return state
  const { time, counterpart } = action as ReturnType<typeof updateAssistantCounterpart>
  return { ...state, [time]: { ...state[time], ...counterpart } }
}

import type { Reducer } from 'redux'
import type { StatefulType } from '@/core/statefulType'

/**
 * The display state of an assistant message: whether its options are open, and whether its answer is loading, there or
 * failed.
 */
export type AssistantCounterpart = { showOptions?: boolean; stateful?: StatefulType }

export const UPDATE_ASSISTANT_COUNTERPART = 'UPDATE_ASSISTANT_COUNTERPART'
export const updateAssistantCounterpart = (time: number, counterpart: AssistantCounterpart) => ({
  type: UPDATE_ASSISTANT_COUNTERPART,
  time,
  counterpart,
})

/** By the time at which the message was sent. */
export const assistantCounterparts: Reducer<Record<number, AssistantCounterpart>> = (state = {}, action) => {
  if (action.type !== UPDATE_ASSISTANT_COUNTERPART) return state
  const { time, counterpart } = action as ReturnType<typeof updateAssistantCounterpart>
  return { ...state, [time]: { ...state[time], ...counterpart } }
}

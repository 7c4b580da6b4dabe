import type { Action, Reducer } from 'redux'

/** A reducer whose one action replaces the whole value with the result of `read`. */
export function valueReducer<A extends Action<string>, Value>(
  type: A['type'],
  read: (action: A) => Value,
  initial: Value,
): Reducer<Value> {
  return (state = initial, action) => (action.type === type ? read(action as A) : state)
}

/** A reducer that keeps a record for each id. Its action replaces the record of one id. */
export function entryReducer<A extends Action<string>, Entry>(
  type: A['type'],
  read: (action: A) => [id: string, entry: Entry],
): Reducer<Record<string, Entry>> {
  return (state = {}, action) => {
    if (action.type !== type) return state
    const [id, entry] = read(action as A)
    return { ...state, [id]: entry }
  }
}

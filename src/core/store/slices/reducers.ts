import type { Action, Reducer } from 'redux'

/** A slice that is replaced as a whole by what `read` takes out of its own action. */
export function valueReducer<A extends Action<string>, Value>(
  type: A['type'],
  read: (action: A) => Value,
  initial: Value,
): Reducer<Value> {
  return (state = initial, action) => (action.type === type ? read(action as A) : state)
}

/** A slice that keeps a record under each id; its action replaces the record of one id. */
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

type State = { forget(): void }
const states: State[] = []

/**
 * Something the stand-in remembers and may change until it is restarted:
 *
 *   const groups = state(() => firstGroups())
 *   groups.value.push(newGroup)
 */
export function state<T>(create: () => T): { value: T } {
  let kept: { value: T } | null = null
  states.push({
    forget() {
      kept = null
    },
  })
  return {
    get value() {
      kept ??= { value: create() }
      return kept.value
    },
    set value(value) {
      kept = { value }
    },
  }
}

/** Brings back the data of the start. */
export function resetState() {
  for (const each of states) each.forget()
}

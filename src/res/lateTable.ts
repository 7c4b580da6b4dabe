/**
 * A table that makes each entry at its first use, since making all of them at once would slow down the start of the
 * app.
 */
export function lateTable<Name extends string, Value>(make: (name: Name) => Value): Readonly<Record<Name, Value>> {
  const made = {} as Record<Name, Value>
  return new Proxy(made, {
    get: (_made, name: Name) => {
      made[name] ??= make(name)
      return made[name]
    },
  })
}

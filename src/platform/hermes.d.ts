// Methods that are newer than ES2022, which tsconfig.json allows, but exist in the phones' script engine. Others don't,
// such as `toSorted`.

interface NewerMethods<T> {
  findLast<S extends T>(isWanted: (item: T, index: number) => item is S): S | undefined
  findLast(isWanted: (item: T, index: number) => unknown): T | undefined
  findLastIndex(isWanted: (item: T, index: number) => unknown): number
  toReversed(): T[]
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[]
  with(index: number, item: T): T[]
}

interface Array<T> extends NewerMethods<T> {}
interface ReadonlyArray<T> extends NewerMethods<T> {}

// Newer than ES2022, which tsconfig.json names, and yet the phones' engine has them. It has no toSorted, for one.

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

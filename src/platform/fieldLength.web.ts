import type * as Phone from './fieldLength'

/** Browsers apply the limit only after composing, and browser/pastedNumbers.ts handles pasted numbers. */
export const useFieldLength: typeof Phone.useFieldLength = () => ({})

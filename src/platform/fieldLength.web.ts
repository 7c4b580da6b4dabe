import type * as Phone from './fieldLength'

/** A browser waits until a word is composed, and pasted numbers have their own place there. */
export const useFieldLength: typeof Phone.useFieldLength = () => ({})

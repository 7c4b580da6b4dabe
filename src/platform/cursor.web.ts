import type * as phone from './cursor'

/** Browsers have `steadyCaret` for this. */
export const moveCursor: typeof phone.moveCursor = () => {}

import type * as Phone from './steadyCursor'

/** Browsers have `steadyCaret` for this. */
export const useSteadyCursor: typeof Phone.useSteadyCursor = ({ onChange }) => onChange

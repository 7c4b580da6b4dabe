export type FormValue = string | number | boolean | null | undefined
export type FormParams = { [name: string]: FormValue }

/** A form's body; values that are null or absent are left out. */
export function formBody(params: FormParams): string {
  const isGiven = ([, value]: [string, FormValue]) => value !== null && value !== undefined
  return wholeFormBody(Object.fromEntries(Object.entries(params).filter(isGiven)))
}

/** A form's body in which a value that is null or absent travels as the text "null" or "undefined". */
export function wholeFormBody(params: FormParams): string {
  return Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&')
}

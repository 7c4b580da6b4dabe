/** Splits a text around the first occurrence of `part`, which is case-sensitive. */
export function splitAt(text: string, part: string): [before: string, found: string, after: string] {
  const start = part ? text.indexOf(part) : -1
  if (start < 0) return [text, '', '']
  const end = start + part.length
  return [text.slice(0, start), text.slice(start, end), text.slice(end)]
}

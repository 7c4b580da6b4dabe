/** Takes a text apart at the first place where it holds the part, exactly as written. */
export function splitAt(text: string, part: string): [before: string, found: string, after: string] {
  const start = part ? text.indexOf(part) : -1
  if (start < 0) return [text, '', '']
  const end = start + part.length
  return [text.slice(0, start), text.slice(start, end), text.slice(end)]
}

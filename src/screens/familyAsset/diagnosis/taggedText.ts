export type BCTextChunk = {
  content: string
  /** The tag's name, or "none" outside of tags. */
  type: string
}

/** A tag with letters for a name, and the shortest text up to its end on the same line. */
const TAGGED = /<([A-Za-z]+)[^>]*>(.*?)<\/\1>/g

/** Splits a text at its tags, which don't nest. Anything that is no pair of tags stays as it is. */
export function parseBCTextChunks(value: string): BCTextChunk[] {
  if (!value.trim()) return []
  const chunks: BCTextChunk[] = []
  let end = 0
  for (const { 0: tagged, 1: type = '', 2: content = '', index } of value.matchAll(TAGGED)) {
    if (index > end) chunks.push({ content: value.slice(end, index), type: 'none' })
    chunks.push({ content, type })
    end = index + tagged.length
  }
  if (end < value.length) chunks.push({ content: value.slice(end), type: 'none' })
  return chunks
}

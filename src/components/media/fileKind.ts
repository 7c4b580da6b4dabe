export type FileKind = 'pdf' | 'image' | 'video' | 'office' | 'web'

const ENDINGS: [RegExp, FileKind][] = [
  [/\.pdf$/, 'pdf'],
  [/\.(png|jpe?g)$/, 'image'],
  [/\.mp4$/, 'video'],
  [/\.(docx?|pptx?)$/, 'office'],
]

/** Tells by the end of a file's address what can show it. */
export function fileKind(address: string): FileKind {
  const text = address.trim().toLowerCase()
  return ENDINGS.find(([ending]) => ending.test(text))?.[1] ?? 'web'
}

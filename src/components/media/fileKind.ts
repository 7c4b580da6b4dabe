export type FileKind = 'pdf' | 'image' | 'video' | 'office' | 'web'

const ENDINGS: [RegExp, FileKind][] = [
  [/\.pdf$/, 'pdf'],
  [/\.(png|jpe?g)$/, 'image'],
  [/\.mp4$/, 'video'],
  [/\.(docx?|pptx?)$/, 'office'],
]

/** The way to open a file, by the end of its address. */
export function fileKind(address: string): FileKind {
  const text = address.trim().toLowerCase()
  return ENDINGS.find(([ending]) => ending.test(text))?.[1] ?? 'web'
}

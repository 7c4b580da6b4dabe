import type * as Phone from './textLines'

/** Browsers report the position of each line's letters. The full height of the line is calculated from that. */
export const reportsLines: typeof Phone.reportsLines = (report) => ({
  onLayout: ({ nativeEvent }) => {
    const text = (nativeEvent as unknown as { target: HTMLElement }).target
    const range = document.createRange()
    range.selectNodeContents(text)
    const { left, top } = text.getBoundingClientRect()
    const height = Number.parseFloat(getComputedStyle(text).lineHeight)
    const lines = new Map<number, Phone.TextLine>()
    for (const letters of Array.from(range.getClientRects())) {
      const y = Math.round(letters.top + letters.height / 2 - height / 2 - top)
      const x = Math.min(lines.get(y)?.x ?? Number.POSITIVE_INFINITY, letters.left - left)
      lines.set(y, { x, y, width: letters.right - left - x, height })
    }
    report([...lines.values()])
  },
})

type FixedTabs = {
  index: number
  previousIndex: number
  count: number
  tabWidth: number
  /** The distance that the tabs are scrolled, and the width of their visible part. */
  offset: number
  viewWidth: number
}

/**
 * The place to which tabs of equal width scroll, so that half of the selected tab's neighbour is visible. Null if they
 * don't have to.
 */
export function fixedTabsScroll(tabs: FixedTabs): number | null {
  const { index, previousIndex, count, tabWidth, offset, viewWidth } = tabs
  if (index <= 0) return 0
  if (index === count - 1) return Math.max(0, count * tabWidth - viewWidth)
  if (index > previousIndex) {
    const target = (index + 1.5) * tabWidth - viewWidth
    return target >= offset ? target : null
  }
  const target = (index - 0.5) * tabWidth
  return target <= offset ? target : null
}

type MeasuredTabs = {
  index: number
  previousIndex: number
  widths: number[]
  gap: number
  viewWidth: number
}

/** The distance between the first tab's edge and that of another tab. */
export function tabLeft(widths: number[], gap: number, index: number): number {
  return widths.slice(0, index).reduce((sum, width) => sum + width + gap, 0)
}

/** The same for tabs as wide as their texts. The next tab in the direction of the change is completely visible. */
export function measuredTabsScroll({ index, previousIndex, widths, gap, viewWidth }: MeasuredTabs) {
  if (index <= 0) return 0
  if (index === widths.length - 1) return 'end'
  const isForwards = index > previousIndex
  const neighbour = widths[isForwards ? index + 1 : index - 1] ?? 0
  const target = tabLeft(widths, gap, index + 1) + neighbour + gap - viewWidth
  if (target >= 0) return target
  return isForwards ? null : 0
}

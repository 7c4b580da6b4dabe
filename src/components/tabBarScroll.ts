type FixedTabs = {
  index: number
  previousIndex: number
  count: number
  tabWidth: number
  /** How far the strip is scrolled, and how much of it can be seen. */
  offset: number
  viewWidth: number
}

/** Where a strip of equally wide tabs scrolls so that half of the selected tab's neighbour shows; null: it stays. */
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

export const TAB_WIDTH = 148
export const TAB_GAP = 8
export const FIRST_MARGIN = 12
export const LAST_MARGIN = 15

/** The scroll offset that puts the selected tab in the middle, as far as the ends allow. */
export function tabScroll(index: number, count: number, viewWidth: number): number {
  const width = FIRST_MARGIN + count * (TAB_WIDTH + TAB_GAP) - TAB_GAP + LAST_MARGIN
  const middle = FIRST_MARGIN + index * (TAB_WIDTH + TAB_GAP) + TAB_WIDTH / 2
  return Math.max(0, Math.min(middle - viewWidth / 2, width - viewWidth))
}

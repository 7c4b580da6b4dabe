const ROWS_ON_PAGE = 4
const ROW_HEIGHT = 42
/** Four rows and the dots below them. */
const PAGED_HEIGHT = 190

/** The pages of todos in the assistant's card, and the height of the open card. */
export function todoPages<Item>(items: readonly Item[]): { pages: Item[][]; height: number } {
  const count = Math.ceil(items.length / ROWS_ON_PAGE)
  const pages = Array.from({ length: count }, (_, page) => items.slice(page * ROWS_ON_PAGE, (page + 1) * ROWS_ON_PAGE))
  return { pages, height: count > 1 ? PAGED_HEIGHT : items.length * ROW_HEIGHT }
}

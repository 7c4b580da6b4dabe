/** The first two points of a morning paper, each with its number. */
export function briefPieces(brief: string): string[] {
  const second = brief.includes('①') ? brief.indexOf('②') : -1
  if (second < 0) return brief ? [brief] : []
  const third = brief.indexOf('③')
  return [brief.slice(0, second), brief.slice(second, third < 0 ? undefined : third)]
}

/** The scrolled part of a distance, from 0 to 1. */
export function share(scrolled: number, distance: number): number {
  'worklet'
  return Math.min(Math.max(scrolled / distance, 0), 1)
}

import { validProgress } from './progressShares'

const SLANT = Math.tan((20 * Math.PI) / 180)

type SlantedShares = {
  width: number
  height: number
  leftPercent: number
  rightPercent: number
  /** The space that each part leaves at the join. */
  space: number
  /** "/" or "\" */
  isLeaningRight: boolean
}

type Part = { from: number; to: number; path: string }

/** The outlines of two parts of a bar that meet at a slanted join; null for a part without a share. */
export function slantedShares(bar: SlantedShares): { left: Part | null; right: Part | null } {
  const { width, leftPercent, rightPercent, space } = bar
  const join = (width * validProgress(leftPercent)) / 100
  const end = Math.min(join + (width * validProgress(rightPercent)) / 100, width)
  return {
    left: join > 0 ? part(bar, 0, join < width ? join - space : width) : null,
    right: end > join ? part(bar, join > 0 ? join + space : 0, end) : null,
  }
}

function part({ width, height, isLeaningRight }: SlantedShares, from: number, to: number): Part {
  const lean = (SLANT * height) / 2
  // The outer ends of the bar are upright, so their slant is moved outside.
  const start = from > 0 ? from : -lean
  const end = to < width ? to : width + lean
  const shift = isLeaningRight ? lean : -lean
  const path = `M${start + shift} 0H${end + shift}L${end - shift} ${height}H${start - shift}Z`
  return { from, to, path }
}

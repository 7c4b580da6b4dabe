/**
 * The lowest and the highest value of the axis for the given amounts and number of rows, with round labels if possible.
 */
export function balanceAxis(amounts: number[], rows: number): { min: number; max: number } | null {
  if (amounts.length === 0) return null
  const [low, high] = [Math.min(...amounts), Math.max(...amounts)]
  const top = high + (high - low) * 0.1
  let step = 1
  for (let attempt = 0; attempt < 100; attempt++) {
    // An amount above 0 must not touch the lowest line.
    const min = (low > 0 ? Math.ceil(low / step) - 1 : Math.floor(low / step)) * step
    const max = min + rows * step
    if (top - low < rows * step && top <= max) return { min, max }
    step = nextStep(step, (top - low) / rows)
  }
  return { min: low, max: top }
}

function nextStep(step: number, needed: number): number {
  if (step < 1.9) return step + 0.2
  if (step < 6) return step + 1
  if (step < 12) return step < 10 ? 10 : 12
  const unit = needed > 2000 || needed % 100 > 80 ? 100 : 10
  return Math.ceil(needed / unit) * unit
}

/** The indexes of the points with a label below the chart, including the first and the last. */
export function labelledPlaces(xValues: number[]): number[] {
  const last = xValues.length - 1
  if (last < 8) return xValues.map((_, place) => place)
  const span = xValues[last]! - xValues[0]!
  const steps = (span >= 8 && [7, 6, 5, 4, 3].find((count) => span % count === 0)) || 2
  const stride = Math.round(span / steps)
  const between = Array.from({ length: steps - 1 }, (_, index) => (index + 1) * stride)
  return [0, ...between.filter((place) => place > 0 && place < last), last]
}

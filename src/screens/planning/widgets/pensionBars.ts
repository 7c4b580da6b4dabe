type Pension = { expectAmount: number; realAmount: number; gapAmount: number }

/**
 * How long the bars are, in percent: the larger of what is expected to be spent and what the state pays fills its bar,
 * and what is missing is a part of what is expected.
 */
export function pensionBars({ expectAmount, realAmount, gapAmount }: Pension) {
  const whole = Math.max(expectAmount, realAmount)
  return {
    expected: share(expectAmount, whole),
    national: share(realAmount, whole),
    gap: share(Math.min(gapAmount, expectAmount), expectAmount) || (gapAmount > 0 ? 100 : 0),
  }
}

const share = (amount: number, whole: number) => (amount > 0 && whole > 0 ? (amount * 100) / whole : 0)

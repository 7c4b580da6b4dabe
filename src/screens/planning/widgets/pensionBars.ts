type Pension = { expectAmount: number; realAmount: number; gapAmount: number }

/**
 * The lengths of the bars in percent. The larger of the expected spending and the state's pension fills its bar,
 * and the gap is shown as a part of the spending.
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

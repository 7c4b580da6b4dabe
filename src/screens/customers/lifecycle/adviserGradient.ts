/** The adviser's dark ground, from top to bottom. */
export const adviserGradient = ['#1A2E70', '#2749B9'] as const

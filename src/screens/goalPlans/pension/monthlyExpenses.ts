/** The ways to live in retirement, in the order of `MONTHLY_EXP_AMOUNT`. */
export const MONTHLY_EXP = [
  '勤俭节约(每月开销约3千)',
  '小康生活(每月开销约5千)',
  '小资情调(每月开销约1万)',
  '中产阶级(每月开销约2万)',
  '富裕有余(每月开销约3万)',
  '大富大贵(每月开销约5万)',
]
/** In yuan a month. */
export const MONTHLY_EXP_AMOUNT = ['3000', '5000', '10000', '20000', '30000', '50000']

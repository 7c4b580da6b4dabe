import type { PrivateNavPoint } from '@/core/requests/privatePerformance'
import type { PrivateProductDetail } from '@/core/requests/privateProducts'
import { conversionUnit, toFixedDecimals } from '@/platform/formatters'
import { type Figure, readFigure } from '@/platform/money'
import { colors } from '@/res'

/** `rate` is in percent, or "--" where there is none. */
export type PrivateRateItem = { title: string; rate: string }
/** `introduce` is HTML. */
export type PrivateProductTheme = { title: string; introduce: string }

/** In the order of their length: the fifth is the fund's whole life. */
const periods = [1, 2, 3, 4, 6, 5] as const

export const generateRateList = (detail: PrivateProductDetail): PrivateRateItem[] =>
  periods
    .map((period) => ({ title: detail[`showDuringType${period}`], rate: detail[`increaseRate${period}`] }))
    .filter(({ title, rate }) => title && rate)

export const generateProductThemes = (detail: PrivateProductDetail): PrivateProductTheme[] =>
  ([1, 2, 3] as const)
    .map((theme) => ({ title: detail[`themeTitle${theme}`], introduce: detail[`themeIntroduce${theme}`] }))
    .filter(({ title, introduce }) => title && introduce)

const noLock = '无'
const lockUnits = new Map<Figure, string>([
  [0, noLock],
  [1, '天'],
  [2, '月'],
  [3, '年'],
  [4, noLock],
])

export function formatLockTime(type: Figure, time: string): string {
  const unit = lockUnits.get(type)
  if (unit === noLock) return `锁定期：${noLock}`
  return `锁定期：${unit && time ? time + unit : '--'}`
}

const operationWays = new Map<Figure, string>([
  [1, '开放式'],
  [2, '封闭式'],
])
export const formatOperationWay = (way: Figure) => operationWays.get(way) ?? '--'

const distributions = new Map<Figure, string>([
  [0, '现金分红'],
  [1, '红利再投'],
  [2, '存续期不分配'],
])
export const formatProfitDistribution = (code: Figure) => distributions.get(code) ?? '其他'

/** The latest four, or none when there are too few or all are equal. */
export function latestNetValues(values: PrivateNavPoint[]): PrivateNavPoint[] {
  const hasCourse = values.length > 2 && values.some(({ netValue }) => netValue !== values[0]!.netValue)
  return hasCourse ? values.slice(0, 4) : []
}

/** The sign and the colour follow the exact return, so a tiny loss reads "-0.00%". */
export function showRate(rate: string): { text: string; color: string } {
  const percent = readFigure(rate)
  if (percent === null) return { text: '--', color: colors.subtitle }
  const text = `${percent.toFixed(2)}%`
  if (percent > 0) return { text: `+${text}`, color: colors.warning }
  return { text, color: percent < 0 ? '#049F93' : colors.zero }
}

/** A least amount in yuan; 0 means that none is set. */
export function calcurateMoney(yuan: number | null): string {
  if (!yuan) return '--'
  return yuan < 10_000 ? `${toFixedDecimals(yuan, 2)}元` : `${conversionUnit(yuan)}万元`
}

/** Funds without risk figures are sent with empty texts or zeros. */
export const hasRiskFigures = ({ maxRetracement, volatility, sharpeRatio }: PrivateProductDetail) =>
  [maxRetracement, volatility, sharpeRatio].some((figure) => figure !== '' && Number(figure) !== 0)

/** Texts that are no plain numbers, such as "12.3%", have no colour of their own. */
export function drawdownColor(drawdown: string): string {
  const figure = Number(drawdown)
  if (figure > 0) return colors.positive
  return figure < 0 ? '#29988F' : colors.title
}

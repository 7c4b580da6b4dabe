import { switchNumberTextColor, toFixedDecimals, withPlus } from './formatters'
import { type Figure, readFigure } from './money'

const fundTypeNames = ['股票型', '混合型', '债券型', '货币型', '理财型', '指数型', '资管型', 'QDII', 'FOF型']

/** Types are always numbers here. Callers convert codes such as "04" first. */
export function getFundTypeName(type: number): string {
  return fundTypeNames[type - 1] ?? '其他'
}

/** A return with its sign: "+2.00", "0.00", "-3.00". */
export const getValueWithSymbol = (value: Figure, decimals = 2) => withPlus(toFixedDecimals(value, decimals), value)

/** The same as a percentage, or "--" without a figure. */
export function getPercentWithSymbol(value: Figure, decimals = 2): string {
  return readFigure(value) === null ? '--' : `${getValueWithSymbol(value, decimals)}%`
}

export const getColorByValue = switchNumberTextColor

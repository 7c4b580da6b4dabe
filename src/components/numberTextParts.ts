import { formatMoney, toFixedDecimals } from '@/platform/formatters'
import { isNumberString } from '@/platform/validators'
import { colors } from '@/res'

const MISSING = '--'

export type NumberFormat = {
  text?: string | null
  /** Adds commas, and two decimals unless `toFixed` is set. */
  format?: 'thousand'
  /** The number of decimals; 0 keeps them as they are. */
  toFixed?: number
  /** Adds a "+" to positive numbers. */
  autoPrefix?: boolean
  colorByMoney?: boolean
}

/** The parts of a figure as it is shown. A text that is no number stays as it is, and a missing value is "--". */
export function numberTextParts({ text, format, toFixed, autoPrefix, colorByMoney }: NumberFormat) {
  if (!text || text === MISSING) return { isMissing: true, sign: '', digits: MISSING }

  const isNumber = isNumberString(text)
  const isNegative = text.startsWith('-')
  const isZero = Math.abs(Number(text)) < 1e-7
  const unsigned = text.replace(/^[+-]/, '')
  const sign = text.slice(0, text.length - unsigned.length) || (isNumber && autoPrefix && !isZero ? '+' : '')
  return {
    isMissing: false,
    sign,
    digits: digitsOf(unsigned, isNumber ? format : undefined, toFixed),
    color: isNumber && colorByMoney ? colors[isNegative ? 'negative' : isZero ? 'zero' : 'positive'] : undefined,
  }
}

function digitsOf(unsigned: string, format: NumberFormat['format'], toFixed: number | undefined) {
  if (format === 'thousand') return formatMoney(unsigned, { fraction: toFixed || 2 })
  return toFixed && isNumberString(unsigned) ? toFixedDecimals(unsigned, toFixed) : unsigned
}

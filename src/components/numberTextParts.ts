import { formatMoney, toFixedDecimals } from '@/platform/formatters'
import { isNumberString } from '@/platform/validators'
import { colors } from '@/res'

const MISSING = '--'

export type NumberFormat = {
  text?: string | null
  /** Groups the whole part by threes, with two decimals unless `toFixed` asks for others. */
  format?: 'thousand'
  /** How many decimals; 0 leaves them as they are. */
  toFixed?: number
  /** Puts a "+" before what is above 0. */
  autoPrefix?: boolean
  colorByMoney?: boolean
}

/** Takes a figure apart for display. A text that is no number stays as it is, nothing at all becomes "--". */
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

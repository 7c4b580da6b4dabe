import { colors } from '@/res/colors'
import { type Figure, numCount, readFigure, yuanToWan } from './money'
import { surnameOf } from './surnames'
import { isNumberString } from './validators'

type Text = string | null | undefined

/** Shown in place of a missing figure. */
const MISSING = '--'

// Figures

/** Two decimals and groups of thousands: "1,234.50". */
export function formatMoney(value: Figure, { fraction = 2 }: { fraction?: number } = {}): string {
  const number = readFigure(value)
  if (number === null) return MISSING
  const [whole = '', decimals] = withoutMinusZero(number.toFixed(fraction)).split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  return decimals ? `${grouped}.${decimals}` : grouped
}

/** Puts a plus before a formatted gain. A loss has its minus already. */
export const withPlus = (text: string, value: Figure) =>
  (readFigure(value) ?? 0) > 0 && !text.startsWith('-') ? `+${text}` : text

/** An amount with its sign: "+1,234.50". */
export const formatMoneyWithPlus = (value: Figure) => withPlus(formatMoney(value), value)

/** Adds the unit to a formatted figure, unless the figure is missing. */
export const withUnit = (figure: string, unit: string) => (figure === MISSING ? MISSING : figure + unit)

/** Always this many decimals, without groups. */
export function toFixedDecimals(value: Figure, decimals: number): string {
  const number = readFigure(value)
  return number === null ? MISSING : withoutMinusZero(number.toFixed(decimals))
}

const withoutMinusZero = (text: string) => (Number(text) === 0 ? text.replace('-', '') : text)

/** Removes zeros at the end of the decimals: "1,200.00" becomes "1,200", and "12.50%" becomes "12.5%". */
export function formatDecimalAMount(text: Figure): string {
  return String(text ?? MISSING).replace(/(\.\d*[1-9])0+(?=%?$)|\.0+(?=%?$)/, '$1')
}

/** The same for an input field: without groups, and empty for a missing figure. */
export function removeZeroOfText(text: Figure): string {
  return readFigure(text) === null ? '' : formatDecimalAMount(text).replaceAll(',', '')
}

/** Converts yuan to 万 and leaves out the unit: "1,234.50". */
export function formatWan(yuan: Figure, options?: { fraction?: number }): string {
  return formatMoney(yuanToWan(yuan), options)
}

/** Formats a percentage, such as 12.5, as "12.50%". */
export function formatPercent(percent: Figure, fraction = 2): string {
  return withUnit(toFixedDecimals(percent, fraction), '%')
}

/** Formats a share of 1, such as 0.125, as "12.50%". */
export function formatShare(share: Figure, fraction = 2): string {
  return withUnit(shareFigure(share, fraction), '%')
}

/** The same without the percent sign, for screens that show the sign separately. */
export function shareFigure(share: Figure, fraction = 2): string {
  return toFixedDecimals(numCount(share, 100, '*'), fraction)
}

/** Converts yuan to 万 with all decimals. */
export function formatHighAMount(yuan: Figure): string {
  const wan = yuanToWan(yuan)
  return Number.isNaN(wan) ? MISSING : String(wan)
}

/**
 * Converts yuan to 万 with two decimals. Also used for numbers of people, which the server sends with their unit:
 * "12000人".
 */
export function conversionUnit(amount: Figure): string {
  return toFixedDecimals(yuanToWan(Number.parseFloat(String(amount ?? '').replaceAll(',', ''))), 2)
}

/** An amount in 亿, 万 or 元, depending on its size. */
export function formatBigMoney(yuan: Figure): { value: string; unit: string } {
  const number = readFigure(yuan)
  if (number === null) return { value: MISSING, unit: '' }
  const size = Math.abs(number)
  const [scale, unit] = size >= 1e8 ? [1e8, '亿'] : size >= 1e4 ? [1e4, '万'] : [1, '元']
  return { value: formatDecimalAMount(formatMoney(number / scale)), unit }
}

export function formatMarketValue(yuan: Figure): string {
  const { value, unit } = formatBigMoney(yuan)
  return value + unit
}

/** Insurance sums are always given in 万, so zero is "0万". */
export function formatRealHighAMount(yuan: Figure): string {
  return readFigure(yuan) === 0 ? '0万' : formatMarketValue(yuan)
}

export function formatBytes(bytes: number, decimals = 2): string {
  const units = ['B', 'KB', 'MB', 'GB']
  const step = Math.min(Math.floor(Math.log2(Math.max(bytes, 1)) / 10), units.length - 1)
  return `${(bytes / 1024 ** step).toFixed(step === 0 ? 0 : decimals)} ${units[step]}`
}

/** A profit or yield with its sign, and its colour. */
export function getSymbolAndColorByCurPrice(price: Figure): { symbolValue: string; curColor: string } {
  const text = String(price ?? '')
  if (!isNumberString(text) || Math.abs(Number(text)) < 1e-7) return { symbolValue: '0.00', curColor: colors.zero }
  const curColor = text.startsWith('-') ? colors.negative : colors.positive
  return { symbolValue: withPlus(Number(text).toFixed(2), text), curColor }
}

export function switchNumberTextColor(value: Figure): string {
  const number = readFigure(value)
  if (!number) return colors.zero
  return number > 0 ? colors.positive : colors.negative
}

const chineseDigits = [...'零一二三四五六七八九']
const chineseUnits = ['', ...'十百千万十百千亿十百千万十百千亿']

/** 110 becomes "一百一十". */
export function convertNumberToChinese(value: Figure): string {
  const number = Number(value ?? 0)
  if (!number) return '零'
  return [...String(number)]
    .map((digit, index, digits) => `${chineseDigits[Number(digit)]}${chineseUnits[digits.length - 1 - index] ?? ''}`)
    .join('')
    .replace(/零[千百十]/g, '零')
    .replace(/十零/g, '十')
    .replace(/零+/g, '零')
    .replace(/零亿/g, '亿')
    .replace(/零万/g, '万')
    .replace(/亿万/g, '亿')
    .replace(/零$/, '')
    .replace(/^一十/, '十')
}

// Names and numbers of people

export function trimAllSpace(text: Text): string {
  return (text ?? '').replace(/\s/g, '')
}

/** Such as "138 0013 8000". */
export function formatMobilePhone(phone: Figure): string {
  const digits = String(phone ?? '').replace(/\D/g, '')
  return digits.replace(/^.{3}(?=.)|.{4}(?=.)/g, '$& ')
}

export function formatBankCard(text: Text): string {
  const digits = (text ?? '').replace(/\D/g, '')
  return digits.replace(/.{4}(?=.)/g, '$& ')
}

/** The last character of an identity number may be an X. */
export function formatIdCard(text: Text): string {
  const places = (text ?? '').toUpperCase().replace(/[^\dX]/g, '')
  return places.replace(/^.{6}(?=.)|.{4}(?=.)/g, '$& ')
}

/** Hides the middle of a phone number. Of any other sign-in name, only the first character is left. */
export function encryptPhoneNum(phone: Figure): string {
  const text = trimAllSpace(String(phone ?? ''))
  if (!text) return ''
  return text.length < 8 ? `${text.slice(0, 1)}****` : `${text.slice(0, 3)}****${text.slice(-4)}`
}

export function phoneNumberConvert(phone: Figure): string {
  const text = String(phone || '')
  return text.length === 11 ? text.replace(/(\d{3})\d*(\d{4})/, '$1 **** $2') : text
}

export function getBankCardTrailNumber(cardNumber: Text): string {
  return (cardNumber ?? '').slice(-4)
}

/** Leaves the surname and the last character of a name: "司马*如". */
export function nameConvert(name: Text): string {
  if (!name || name.length === 1) return name ?? ''
  if (name.length === 2) return `${name[0]}*`
  return `${name.length === 3 ? name[0] : surnameOf(name)}*${name.at(-1)}`
}

export function getFirstName(name: Text): string {
  return name && name !== 'null' ? surnameOf(name) : 'null'
}

// Filters for text fields: each returns the part of the typed text that the field accepts

/** Removes what is left of an emoji that was cut in half: it has two places, and a form with one can't be sent. */
export const withoutHalfEmoji = (text: string) => text.replace(/[\uD800-\uDFFF]/gu, '')

/** Digits and one point with two decimals. A text that begins like "012" becomes "0". */
export function amountInput(text: string): string {
  if (text.startsWith('.')) return ''
  return cutDecimals(text.replace(/^0\d+/, '0'), 2)
}

/** An amount in yuan. */
export function formatSmallAmountInput(text: string): string {
  return cutDecimals(text, 2).replace(/^0+(?=\d)/, '')
}

/** An amount in 万 with four decimals, which are single yuan. */
export function formatLargeAmountInput({ value }: { value: string }): string {
  return cutDecimals(value, 4).replace(/^0+(?=\d)/, '')
}

function cutDecimals(text: string, decimals: number) {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.')
  return rest.length > 0 ? `${whole || '0'}.${rest.join('').slice(0, decimals)}` : whole
}

/** A whole number. Pasted amounts often have two decimals. */
export function inputFilter(text: string, isEmptyZero = false): string {
  if (!text && isEmptyZero) return '0'
  return text.replace(/\.\d{1,2}$|\D/g, '').replace(/^0+(?=[1-9])/, '')
}

/** A whole percentage above 0. */
export function formatIncreaseAmountInput(text: string): string {
  return inputFilter(text).replace(/^0+/, '')
}

/**
 * The text of a field for an amount. It is also called with the text being typed, so an unfinished "12." stays as it
 * is.
 */
export function formatRequestInputValue(value: Figure): string {
  return String(value ?? '')
}

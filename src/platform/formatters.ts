import { colors } from '@/res/colors'
import { type Figure, numCount, readFigure, yuanToWan } from './money'
import { surnameOf } from './surnames'
import { isNumberString } from './validators'

type Text = string | null | undefined

/** What stands where a figure is missing. */
const MISSING = '--'

// Figures

/** Thousands in groups and two decimals: "1,234.50". */
export function formatMoney(value: Figure, { fraction = 2 }: { fraction?: number } = {}): string {
  const number = readFigure(value)
  if (number === null) return MISSING
  const [whole = '', decimals] = withoutMinusZero(number.toFixed(fraction)).split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  return decimals ? `${grouped}.${decimals}` : grouped
}

/** Puts a plus before a formatted gain; a loss brings its own minus. */
export const withPlus = (text: string, value: Figure) =>
  (readFigure(value) ?? 0) > 0 && !text.startsWith('-') ? `+${text}` : text

/** The same for an amount: "+1,234.50". */
export const formatMoneyWithPlus = (value: Figure) => withPlus(formatMoney(value), value)

/** A formatted figure with what it counts; a missing one stands alone. */
export const withUnit = (figure: string, unit: string) => (figure === MISSING ? MISSING : figure + unit)

/** Exactly so many decimals, no groups. */
export function toFixedDecimals(value: Figure, decimals: number): string {
  const number = readFigure(value)
  return number === null ? MISSING : withoutMinusZero(number.toFixed(decimals))
}

const withoutMinusZero = (text: string) => (Number(text) === 0 ? text.replace('-', '') : text)

/** Drops the zeros that end a formatted figure's decimals: "1,200.00" is "1,200", "12.50%" is "12.5%". */
export function formatDecimalAMount(text: Figure): string {
  return String(text ?? MISSING).replace(/(\.\d*[1-9])0+(?=%?$)|\.0+(?=%?$)/, '$1')
}

/** The same for a text that fills an input field: no groups, and nothing for a missing figure. */
export function removeZeroOfText(text: Figure): string {
  return readFigure(text) === null ? '' : formatDecimalAMount(text).replaceAll(',', '')
}

/** Yuan in 万, without the unit: "1,234.50". */
export function formatWan(yuan: Figure, options?: { fraction?: number }): string {
  return formatMoney(yuanToWan(yuan), options)
}

/** "12.50%", from the 12.5 that a server sends. */
export function formatPercent(percent: Figure, fraction = 2): string {
  return withUnit(toFixedDecimals(percent, fraction), '%')
}

/** "12.50%", from a share of 1 such as 0.125. */
export function formatShare(share: Figure, fraction = 2): string {
  return withUnit(shareFigure(share, fraction), '%')
}

/** The same without its sign, for where that stands apart. */
export function shareFigure(share: Figure, fraction = 2): string {
  return toFixedDecimals(numCount(share, 100, '*'), fraction)
}

/** Yuan in 万, exact to the last decimal. */
export function formatHighAMount(yuan: Figure): string {
  const wan = yuanToWan(yuan)
  return Number.isNaN(wan) ? MISSING : String(wan)
}

/** Yuan in 万 with two decimals. Counts of people arrive with their unit: "12000人". */
export function conversionUnit(amount: Figure): string {
  return toFixedDecimals(yuanToWan(Number.parseFloat(String(amount ?? '').replaceAll(',', ''))), 2)
}

/** An amount in the unit in which it reads best. */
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

/** Insurance sums are thought of in 万, so nothing is "0万". */
export function formatRealHighAMount(yuan: Figure): string {
  return readFigure(yuan) === 0 ? '0万' : formatMarketValue(yuan)
}

export function formatBytes(bytes: number, decimals = 2): string {
  const units = ['B', 'KB', 'MB', 'GB']
  const step = Math.min(Math.floor(Math.log2(Math.max(bytes, 1)) / 10), units.length - 1)
  return `${(bytes / 1024 ** step).toFixed(step === 0 ? 0 : decimals)} ${units[step]}`
}

/** A profit or yield with its sign and colour. */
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

/** 110 is "一百一十". */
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

/** "138 0013 8000" */
export function formatMobilePhone(phone: Figure): string {
  const digits = String(phone ?? '').replace(/\D/g, '')
  return digits.replace(/^.{3}(?=.)|.{4}(?=.)/g, '$& ')
}

export function formatBankCard(text: Text): string {
  const digits = (text ?? '').replace(/\D/g, '')
  return digits.replace(/.{4}(?=.)/g, '$& ')
}

/** The last place of an identity number may be an X. */
export function formatIdCard(text: Text): string {
  const places = (text ?? '').toUpperCase().replace(/[^\dX]/g, '')
  return places.replace(/^.{6}(?=.)|.{4}(?=.)/g, '$& ')
}

/** Hides the middle of a phone number, or all but the first character of another sign-in name. */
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

// What a field keeps of a typed text

/** Digits and one point with two decimals; what begins like "012" is taken for a 0. */
export function amountInput(text: string): string {
  if (text.startsWith('.')) return ''
  return cutDecimals(text.replace(/^0\d+/, '0'), 2)
}

/** An amount in yuan. */
export function formatSmallAmountInput(text: string): string {
  return cutDecimals(text, 2).replace(/^0+(?=\d)/, '')
}

/** An amount in 万, down to the single yuan. */
export function formatLargeAmountInput({ value }: { value: string }): string {
  return cutDecimals(value, 4).replace(/^0+(?=\d)/, '')
}

function cutDecimals(text: string, decimals: number) {
  const [whole = '', ...rest] = text.replace(/[^\d.]/g, '').split('.')
  return rest.length > 0 ? `${whole || '0'}.${rest.join('').slice(0, decimals)}` : whole
}

/** A whole number. */
export function inputFilter(text: string, isEmptyZero = false): string {
  if (!text && isEmptyZero) return '0'
  return text.replace(/\D/g, '').replace(/^0+(?=[1-9])/, '')
}

/** A whole percentage above 0. */
export function formatIncreaseAmountInput(text: string): string {
  return text.replace(/\D/g, '').replace(/^0+/, '')
}

/** A stored amount as a field shows it; also what is being typed passes through, so an unfinished "12." stays. */
export function formatRequestInputValue(value: Figure): string {
  return String(value ?? '')
}

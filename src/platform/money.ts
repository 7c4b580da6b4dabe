import Big from 'big.js'

/** A number as servers send it: `12.5`, `"12.5"`, `"1,200.00"`, `""` or nothing at all. */
export type Figure = number | string | null | undefined

/** Returns null when there is no number, since an unknown amount must not become 0. */
export function readFigure(value: Figure): number | null {
  const text = String(value ?? '').replace(/[,\s]/g, '')
  const number = text ? Number(text) : Number.NaN
  return Number.isFinite(number) ? number : null
}

/** Calculates the exact decimal product or quotient; NaN if a number is missing. */
export function numCount(a: Figure, b: Figure, operator: '*' | '/'): number {
  const x = readFigure(a)
  const y = readFigure(b)
  if (x === null || y === null || (operator === '/' && y === 0)) return Number.NaN
  return (operator === '*' ? Big(x).times(y) : Big(x).div(y)).toNumber()
}

/** 1 万 is 10000 yuan. 4.56 万 are exactly 45600, without rounding errors. */
export const wanToYuan = (wan: Figure) => numCount(wan, 10000, '*')
export const yuanToWan = (yuan: Figure) => numCount(yuan, 10000, '/')

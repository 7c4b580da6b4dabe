import { nativeToast } from './host'
import type { Figure } from './money'

type Text = string | null | undefined

export function isValidMobilePhone({ value, ignoreSpace }: { value: Text; ignoreSpace?: boolean }): boolean {
  return /^1\d{10}$/.test(ignoreSpace ? (value ?? '').replace(/\s/g, '') : (value ?? ''))
}

/** 6 to 16 characters of at least two kinds: digits, small letters, capital letters, other characters. */
export function isValidPassword({ password }: { password: Text }): boolean {
  if (!password || !/^.{6,16}$/.test(password)) return false
  return [/\d/, /[a-z]/, /[A-Z]/, /[^\da-zA-Z]/].filter((kind) => kind.test(password)).length >= 2
}

export function isInputZero(text: Text): boolean {
  return text === '0'
}

/** A plain decimal number without a plus sign. "-0.00" isn't accepted. */
export function isNumberString(text: string): boolean {
  return /^(?!-[0.]+$)-?\d+(\.\d+)?$/.test(text)
}

export function isValidNumber(value: unknown): boolean {
  return value !== null && value !== undefined && !Number.isNaN(Number(value))
}

export function validateEmail(text: string): boolean {
  return /^[a-z\d]+([_.][a-z\d]+)*@([a-z\d-]+\.)+[a-z]{2,6}$/i.test(text)
}

/** Whether version `a` is newer than `b`. "1.10" is newer than "1.9", and "1.2.0" newer than "1.2". */
export function isNewVersion(a: Text, b: Text): boolean {
  if (!a || !b) return false
  const others = b.split('.')
  const parts = a.split('.')
  const difference = parts.findIndex((part, index) => index < others.length && Number(part) !== Number(others[index]))
  if (difference === -1) return parts.length > others.length
  return Number(parts[difference]) > Number(others[difference])
}

/** A regular investment whose amount increases over the years until it reaches a target. */
export type IncreaseTarget = {
  /** "0" for an increase by a percentage, "1" by an amount. */
  increaseType: string
  increase: Figure
  aipAccount: Figure
  inputTarget: Figure
  aipYears: Figure
  /** The number of years between two increases. */
  increaseSept: Figure
}

/** Returns false, and shows the reason in a toast, when the target can't be reached. An unfinished form passes. */
export function checkIncreaseTarget(plan: IncreaseTarget): boolean {
  if (Object.values(plan).some((value) => value === null || value === undefined || value === '')) return true
  const [start, target] = [Number(plan.aipAccount), Number(plan.inputTarget)]
  if (!(target > start)) {
    nativeToast('增额目标需大于定投金额')
    return false
  }
  const cap = highestAmount(plan, start)
  if (target <= cap) return true
  nativeToast(`增额目标不能超过${cap}元`)
  return false
}

function highestAmount({ increaseType, increase, aipYears, increaseSept }: IncreaseTarget, start: number) {
  const increases = Math.floor((Number(aipYears) - 1) / Number(increaseSept))
  if (increaseType === '0') return Number((start * (1 + Number(increase) / 100) ** increases).toFixed(2))
  if (increaseType === '1') return Number((start + Number(increase) * increases).toFixed(2))
  return 0
}

import type { CommissionMonthItem } from '@/core/requests/income'
import { type IncomeDetailParams, IsLCtab } from './incomeRoute'

/** The first month for which the server tells owed and paid fees separately. */
const FIRST_WITH_RECEIVABLES = { year: 2020, month: 8 }

/** A date that can't be read counts as an earlier month. */
export function hasReceivables(date: string): boolean {
  const [year, month] = date.split('-').map(Number)
  return year! * 12 + month! >= FIRST_WITH_RECEIVABLES.year * 12 + FIRST_WITH_RECEIVABLES.month
}

export type MonthFace = 'updating' | 'early' | 'receivables'

export function faceOf({ serviceState, comminssionDate }: CommissionMonthItem): MonthFace {
  if (serviceState === 0) return 'updating'
  return hasReceivables(comminssionDate) ? 'receivables' : 'early'
}

/** The fees of an early month by kind of business. Two kinds are shown only to advisors who may sell them. */
export function businessFees(month: CommissionMonthItem, permissions: { hasKqt: boolean; hasJjs: boolean }) {
  return [
    { label: 'Tavric投服务费', amount: month.kqtIncome, isShown: permissions.hasKqt },
    { label: 'Tavric基金服务费', amount: month.fundIncome, isShown: true },
    { label: '私募基金服务费', amount: month.smCommission, isShown: true },
    { label: '金交所服务费', amount: month.jjsCommission, isShown: permissions.hasJjs },
  ].filter(({ isShown }) => isShown)
}

export function detailParams(month: CommissionMonthItem): IncomeDetailParams {
  const { comminssionDate, monthIncome, receiveCommission, realCommission, isLc } = month
  const amounts = { income: monthIncome, receiveCommission, realCommission }
  return { date: comminssionDate, ...amounts, IS_LC: isLc ? IsLCtab.LC : IsLCtab.NOLC }
}

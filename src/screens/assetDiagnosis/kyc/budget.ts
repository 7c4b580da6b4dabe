import type { FamilyBudgetRow } from '@/core/store/slices/kycAnswers'
import { readFigure } from '@/platform/money'

const LIVING = '日常花销'
const row = (name: string): FamilyBudgetRow => ({ name, money: '0', continueYears: '0' })
export const DefaultBudgets = [
  '本人薪酬年收入',
  '配偶薪酬年收入',
  '家庭其他收入',
  LIVING,
  '赡养父母',
  '子女教育责任',
].map(row)

/** Loans are left out: another page asks for them among the debts. */
export const ownBudgets = (rows: FamilyBudgetRow[]) => rows.filter(({ name }) => name !== '房贷/车贷等贷款')

export function shownBudgets(rows: FamilyBudgetRow[] = []): FamilyBudgetRow[] {
  const own = ownBudgets(rows)
  return own.length > 0 ? own : DefaultBudgets
}

export const sentBudgets = (rows: FamilyBudgetRow[] | undefined) =>
  shownBudgets(rows).map((row) => {
    const { id = '', name, money = '' } = row
    return { id, name, money, continueYears: yearsOf(row) }
  })

export const hasMoney = ({ money }: { money: string }) => amountOf(money) > 0
export const amountOf = (money: string) => readFigure(money) ?? 0

/** An amount above 0 lasts for at least one year. An emptied one keeps its years for the amount that is typed next. */
export function withMoney(budget: FamilyBudgetRow, money: string): FamilyBudgetRow {
  const isFirst = amountOf(money) > 0 && amountOf(budget.continueYears) === 0
  return { ...budget, money, continueYears: isFirst ? '1' : budget.continueYears }
}
export const yearsOf = (row: FamilyBudgetRow) => (hasMoney(row) ? (row.continueYears ?? '') : '0')

/** The first fault as a message, or null when the page can be saved. */
export function budgetFault(rows: FamilyBudgetRow[]): string | null {
  // The two salaries.
  if (!rows.slice(0, 2).some(hasMoney)) return '家庭收入情况不能为0'
  const living = rows.find(({ name }) => name === LIVING)
  return living && !hasMoney(living) ? '日常花销不能为0' : null
}

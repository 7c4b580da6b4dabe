import type { BalanceSheetRow, CustomerAssetsDebt } from '@/core/store/slices/kycAnswers'
import { yearsUpTo } from '@/screens/planning/widgets/useWheel'
import { amountOf } from './budget'

/** The codes for assets that stay for good, and for assets and debts that end after some years. */
const FOREVER = '1'
const YEARS = '2'
export const KEEPS = '持续持有'

const asset = (name: string): BalanceSheetRow => ({ type: '0', name, money: '0', expireType: FOREVER, expireYear: '' })
const debt = (name: string): BalanceSheetRow => ({ type: '1', name, money: '0', expireType: YEARS, expireYear: '0' })
const DefaultBalances = ['现金等价物', '证券/期货', '公募基金', '信托/私募', '房产', '其他固定资产'].map(asset)
const DefaultDebts = ['房贷', '车贷', '其他负债'].map(debt)

const DefaultDebt: CustomerAssetsDebt = { assetsList: DefaultBalances, debtsList: DefaultDebts }

export function shownBalance(balance = DefaultDebt): CustomerAssetsDebt {
  const { assetsList, debtsList } = balance
  return {
    ...balance,
    assetsList: assetsList.length > 0 ? assetsList : DefaultBalances,
    debtsList: debtsList.length > 0 ? debtsList : DefaultDebts,
  }
}

const isDebt = ({ type }: BalanceSheetRow) => type === '1'

export function withMoney(row: BalanceSheetRow, money: string): BalanceSheetRow {
  // The years of a new debt have to be chosen. An emptied one keeps its years for the amount that is typed next.
  const isNew = isDebt(row) && amountOf(money) > 0 && row.expireYear === '0'
  return isNew ? { ...row, money, expireType: YEARS, expireYear: '' } : { ...row, money }
}

export const withExpiry = (row: BalanceSheetRow, choice: string): BalanceSheetRow =>
  choice === KEEPS ? { ...row, expireType: FOREVER, expireYear: '' } : { ...row, expireType: YEARS, expireYear: choice }

/** "持续持有", a number of years, "0" for no debt, or nothing when it has to be chosen. */
export function expiryOf(row: BalanceSheetRow): string {
  if (isDebt(row) && amountOf(row.money) === 0) return '0'
  return row.expireType === FOREVER ? KEEPS : row.expireType === YEARS ? row.expireYear : ''
}

/** The choices for a row. Only assets can be kept for good. */
export function expiries(row: BalanceSheetRow): string[] {
  return isDebt(row) ? yearsUpTo(99) : [KEEPS, ...yearsUpTo(50)]
}

export const lacksYears = (rows: BalanceSheetRow[]) => rows.some((row) => row.expireType === YEARS && !expiryOf(row))

/** The sum of the assets, or of all payments still to be made for the debts, in 万. */
export function total(rows: BalanceSheetRow[]): string {
  const sum = rows.reduce((all, row) => all + amountOf(row.money) * (isDebt(row) ? amountOf(row.expireYear) : 1), 0)
  // Without the rounding 0.1 and 0.2 are 0.30000000000000004.
  return sum > 0 ? `${Number(sum.toFixed(4))}万元` : '0'
}

/** The rows as they are sent. Those without an end have no years. */
export const sentRows = ({ assetsList, debtsList }: CustomerAssetsDebt) =>
  [...assetsList, ...debtsList].map((row) => {
    const { id = '', type, name, money, expireType } = row
    return { id, type, name, money, expireType, expireYear: expireType === YEARS ? expiryOf(row) : '' }
  })

import { pushTo } from '@/core/navigation'

export const INCOME = 'Income'
export const pushToIncomeScreen = pushTo(INCOME)

export const INCOME_DETAIL = 'IncomeDetail'

/** Tells whether the server groups the fees of the month itself. */
export const IsLCtab = { NOLC: '0', LC: '1' } as const

/** A month ("2030-05") with its amounts from the list, in yuan. */
export type IncomeDetailParams = {
  date: string
  income: number
  receiveCommission: number
  realCommission: number
  IS_LC: (typeof IsLCtab)[keyof typeof IsLCtab]
}

export const pushToIncomeDetailScreen = pushTo<IncomeDetailParams>(INCOME_DETAIL)

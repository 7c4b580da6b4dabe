import { type Navigation, pushToScreen } from '@/core/navigation'

export const INCOME = 'Income'

export function pushToIncomeScreen(navigation: Navigation) {
  pushToScreen(navigation, INCOME)
}

export const INCOME_DETAIL = 'IncomeDetail'

/** Whether the server tells a month's fees in groups of its own. */
export const IsLCtab = { NOLC: '0', LC: '1' } as const

/** A month ("2030-05") with the amounts of the list, in yuan. */
export type IncomeDetailParams = {
  date: string
  income: number
  receiveCommission: number
  realCommission: number
  IS_LC: (typeof IsLCtab)[keyof typeof IsLCtab]
}

export function pushToIncomeDetailScreen(navigation: Navigation, params: IncomeDetailParams) {
  pushToScreen(navigation, INCOME_DETAIL, params)
}

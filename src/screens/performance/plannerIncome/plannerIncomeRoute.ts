import { type Navigation, pushToScreen } from '@/core/navigation'

export const LCS_INCOME_LIST = 'LcsIncomeList'
export const LCS_INCOME_DETAIL = 'LcsIncomeDetail'

export function pushToLcsIncomeListScreen(navigation: Navigation) {
  pushToScreen(navigation, LCS_INCOME_LIST)
}

export type LcsIncomeDetailParams = { id: string }

export function pushToLcsIncomeDetailScreen(navigation: Navigation, params: LcsIncomeDetailParams) {
  pushToScreen(navigation, LCS_INCOME_DETAIL, params)
}

import { pushTo } from '@/core/navigation'

export const LCS_INCOME_LIST = 'LcsIncomeList'
export const LCS_INCOME_DETAIL = 'LcsIncomeDetail'
export const pushToLcsIncomeListScreen = pushTo(LCS_INCOME_LIST)

export type LcsIncomeDetailParams = { id: string }

export const pushToLcsIncomeDetailScreen = pushTo<LcsIncomeDetailParams>(LCS_INCOME_DETAIL)

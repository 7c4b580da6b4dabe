/*
 * Keeps the budget rows by order. The action takes the full list, so a row left out is gone, while
 * an empty list still counts as an entry.
 */
import type { FamilyBudgetRow } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_FAMILY_BUDGET_LIST = 'set_family_budget_list'
export const setFamilyBudgetListById = (orderId: string, budgets: FamilyBudgetRow[]) => ({
  type: SET_FAMILY_BUDGET_LIST,
  orderId,
  budgets,
})
export const familyBudgetListReducer = entryReducer(
  SET_FAMILY_BUDGET_LIST,
  ({ orderId, budgets }: ReturnType<typeof setFamilyBudgetListById>) => [orderId, budgets],
)

/*
 * Keeps the balance sheet answers by order. The action replaces the whole record of its order, so
 * an edit of the debts must pass the assets along too.
 */
import type { CustomerAssetsDebt } from './kycAnswers'
import { entryReducer } from './reducers'

export const SET_CUSTOMER_ASSETS_DEBT = 'set_customer_assets_debt'
export const setCustomerAssetsDebtById = (orderId: string, debt: CustomerAssetsDebt) => ({
  type: SET_CUSTOMER_ASSETS_DEBT,
  orderId,
  debt,
})
export const customerAssetsDebtReducer = entryReducer(
  SET_CUSTOMER_ASSETS_DEBT,
  ({ orderId, debt }: ReturnType<typeof setCustomerAssetsDebtById>) => [orderId, debt],
)

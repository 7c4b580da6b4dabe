/*
 * Keeps each user's portfolio trades.
 */
import { entryReducer } from './reducers'

/**
 * The list stays wrapped in groupData, so readers must allow for a user without a record before
 * they reach for the list.
 */
export type PortfolioTradeRecords = { groupData: PortfolioTradeRecord[] }
export type PortfolioTradeRecord = {
  orderNo: string
  groupCode: string
  groupName: string
  orderTime: string
  amount: string
  stateDesc: string
}

export const SET_TRADE_RECORD_BY_ID = 'SET_TRADE_RECORD_BY_ID'
export const setTradeRecordById = (userId: string, data: PortfolioTradeRecords) => ({
  type: SET_TRADE_RECORD_BY_ID,
  userId,
  data,
})
export const tradeRecordById = entryReducer(
  SET_TRADE_RECORD_BY_ID,
  ({ userId, data }: ReturnType<typeof setTradeRecordById>) => [userId, data],
)

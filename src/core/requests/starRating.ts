import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { count, figure, list, optional, record, requestData, text } from './requestData'

const amounts = list(figure)
/** A list for each figure; the figures at one place in the lists belong to one period. */
const readLists = record({
  dataDate: text,
  stockScaleStar: count,
  dataDateList: list(text),
  fhjStockAmountList: amounts,
  simuStockAmountList: amounts,
  fhjgpInvestAmountList: amounts,
  fhjInvestAmountList: amounts,
  simuInvestAmountList: amounts,
})

function toStock(reply: object) {
  const lists = readLists(reply)
  return {
    dataDate: lists.dataDate,
    /** The stock that keeps the advisor's star. */
    stockScaleStar: lists.stockScaleStar,
    /** The stock at each period's end, and the amounts that were newly invested during it. All are in yuan. */
    stockList: lists.dataDateList.map((date, index) => ({
      /** Begins with year and month. */
      date,
      publicStock: lists.fhjStockAmountList[index] ?? null,
      privateStock: lists.simuStockAmountList[index] ?? null,
      portfolioAmount: lists.fhjgpInvestAmountList[index] ?? null,
      publicAmount: lists.fhjInvestAmountList[index] ?? null,
      privateAmount: lists.simuInvestAmountList[index] ?? null,
    })),
  }
}
export type StarStock = ReturnType<typeof toStock>
export type StockListRow = StarStock['stockList'][number]

/** `type`: 1 by months, 2 by quarters, 3 by years. */
export type StockPeriodType = 1 | 2 | 3

export const requestStarWealthNewStock = async (params: { type: StockPeriodType }) =>
  optional(toStock)(await requestData('/star/newStock', params))

export function useQueryStarWealthStockData({ type }: { type: StockPeriodType }) {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthStockData, userId, { type }],
    queryFn: () => requestStarWealthNewStock({ type }),
    enabled: isLogin,
  })
}

/** A friend's holdings. */
const readCustomer = record({
  userId: text,
  userName: text,
  /** Public funds without money-market ones. */
  fhjStockAmount: figure,
  /** Private funds. */
  simuStockAmount: figure,
  /** Both. */
  fhjSimuStockAmount: figure,
})
export type StarCustomerDetail = ReturnType<typeof readCustomer>

/** `type`: 0 all who hold anything, 1 public funds, 2 private ones. */
export const requestStarWealthCustomers = async (params: { type: number }) =>
  list(readCustomer)(await requestData('/star/customerDetails', params))

export function useQueryStarWealthCustomers(params: { type: number }) {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthCustomers, userId, params],
    queryFn: () => requestStarWealthCustomers(params),
    enabled: isLogin,
  })
}

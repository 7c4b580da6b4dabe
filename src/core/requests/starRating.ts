import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

/** The stock at a period's end and what was newly invested during it, in yuan. `date` begins with year and month. */
export type StockListRow = {
  date: string
  publicStock: number | null
  privateStock: number | null
  portfolioAmount: number | null
  publicAmount: number | null
  privateAmount: number | null
}
export type StarStock = {
  dataDate: string
  /** The stock that keeps the advisor's star. */
  stockScaleStar: number
  stockList: StockListRow[]
}

/** A list for each figure; what stands at one place in them belongs to one period. */
type StockReply = {
  dataDate?: string | null
  stockScaleStar?: Figure
  dataDateList?: (string | null)[] | null
} & { [list in `${keyof typeof stockLists}`]?: Figure[] | null }

const stockLists = {
  fhjStockAmountList: 'publicStock',
  simuStockAmountList: 'privateStock',
  fhjgpInvestAmountList: 'portfolioAmount',
  fhjInvestAmountList: 'publicAmount',
  simuInvestAmountList: 'privateAmount',
} as const

/** `type`: 1 by months, 2 by quarters, 3 by years. */
export type StockPeriodType = 1 | 2 | 3

export async function requestStarWealthNewStock(params: { type: StockPeriodType }): Promise<StarStock | null> {
  const reply = await requestData<StockReply>('/star/newStock', params)
  if (!reply) return null
  const amounts = Object.entries(stockLists) as [keyof typeof stockLists, Exclude<keyof StockListRow, 'date'>][]
  return {
    dataDate: reply.dataDate ?? '',
    stockScaleStar: readFigure(reply.stockScaleStar) ?? 0,
    stockList: (reply.dataDateList ?? []).map((date, index) => ({
      date: date ?? '',
      ...(Object.fromEntries(amounts.map(([list, name]) => [name, readFigure(reply[list]?.[index])])) as Omit<
        StockListRow,
        'date'
      >),
    })),
  }
}

export function useQueryStarWealthStockData({ type }: { type: StockPeriodType }) {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthStockData, userId, { type }],
    queryFn: () => requestStarWealthNewStock({ type }),
    enabled: isLogin,
  })
}

const customerTexts = ['userId', 'userName'] as const
const customerFigures = ['fhjStockAmount', 'simuStockAmount', 'fhjSimuStockAmount'] as const

/** What a friend holds of public funds, money-market ones apart, of private funds, and of both. */
export type StarCustomerDetail = Texts<(typeof customerTexts)[number]> & Figures<(typeof customerFigures)[number]>

/** `type`: 0 all who hold anything, 1 public funds, 2 private ones. */
export async function requestStarWealthCustomers(params: { type: number }): Promise<StarCustomerDetail[]> {
  const rows = await requestData<Reply<keyof StarCustomerDetail>[]>('/star/customerDetails', params)
  return (rows ?? []).map((row) => ({ ...readTexts(row, customerTexts), ...readFigures(row, customerFigures) }))
}

export function useQueryStarWealthCustomers(params: { type: number }) {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.StarWealthCustomers, userId, params],
    queryFn: () => requestStarWealthCustomers(params),
    enabled: isLogin,
  })
}

import { useInfiniteQuery, useQuery } from '@tanstack/react-query'
import { ovlRequest } from '../http/client'
import { request } from '../http/fetchClient'
import type { ReturnEnvelope } from '../http/serverReply'
import { getInfiniteQueryNextPage } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type Fields, figure, list, optional, type Page, paged, record, requestData, text } from './requestData'

/** The two series of portfolios that have a shelf of their own. */
export const ProductCategoryCode = { KQYX: 'KQYX', MBY: 'MBY' } as const
export type ProductCategoryCode = (typeof ProductCategoryCode)[keyof typeof ProductCategoryCode]

/** A portfolio on a shelf. */
const readProduct = record({
  productName: text,
  productCode: text,
  /** Its web page. */
  groupUrl: text,
  /** Selling points, joined by ";". */
  recommendExtension: text,
  productCharacteristicExt: text,
  riskType: text,
  /** In percent. */
  productProfitValue: text,
  productProfitType: text,
  /** In percent. */
  targetProfit: text,
  /** The firm that runs a target-profit portfolio. */
  advisorFrom: text,
})
export type RelatedProduct = ReturnType<typeof readProduct>

const readShelf = record({ relatedProductList: list(readProduct) })

export const requestProductShelf = async (params: { categoryCode: ProductCategoryCode }) =>
  optional(readShelf)(await requestData('/fund/product/productShelf', { ...params, isNewCloudCommend: '1' }))
    ?.relatedProductList ?? null

export const useQueryProductShelf = (params: { categoryCode: ProductCategoryCode }) =>
  useQuery({ queryKey: [QueryKeys.ProductShelf, params], queryFn: () => requestProductShelf(params) })

const FUND_SERVICE = '/fundmobile/mobile/fundService'

/** The money-market fund behind the company's cash product. */
export const TILL_DEFULT_FUND_CODE = '001909'
const CASH_PRODUCT = { fundCode: TILL_DEFULT_FUND_CODE, SERVERID: 'FDSJV005' }

/** The cash product's seven-day yield, in percent as the server writes it; empty when it has none. */
export type CashManagement = { incomeRatio: string }

export async function requestCashManagement(): Promise<CashManagement | null> {
  const { RETURN } = await ovlRequest<{ RETURN?: ReturnEnvelope<Fields> | null }>({
    path: FUND_SERVICE,
    params: CASH_PRODUCT,
  })
  return RETURN ? { incomeRatio: String(RETURN.DATA?.INCOME_RATIO || '') } : null
}

export const useQueryCashManagement = () =>
  useQuery({ queryKey: [QueryKeys.CashManagement, CASH_PRODUCT], queryFn: requestCashManagement })

/** A fund in a list. Rates are in percent. */
const readFund = record({
  fundCode: text,
  fundName: text,
  fundType: text,
  fundTag: text,
  unitNv: figure,
  /** A money-market fund's income for ten thousand shares. */
  netValue: figure,
  sevenDaysAnnualizeReturn: figure,
  currYearGrowthRate: figure,
  nvDailyGrowthRate: figure,
  oneMothGrowthRate: figure,
  threeMonthGrowthRate: figure,
  sixMonthGrowthRate: figure,
  oneYearGrowthRate: figure,
  twoYearGrowthRate: figure,
  threeYearGrowthRate: figure,
  sinceStartGrowthRate: figure,
})
export type FundListItem = ReturnType<typeof readFund>

const FUND_PATH = '/fund/fundInfoCommonUsed'

type Paging = { page: string; rows: string }
/** Empty texts stand for all periods or types. */
export type FundFilter = { orderType: string; fundType: string }

export const requestHotSellFundList = async (params: Paging & Partial<FundFilter>) =>
  paged(readFund)(await requestData(`${FUND_PATH}/hotSellFundList`, params))

export type FundSearchPage = Page<FundListItem> & {
  /** Portfolios or private funds fit the keyword as well. */
  hasOthers: boolean
}

export async function requestSearch(
  params: Paging & Partial<FundFilter> & { keyword: string },
): Promise<FundSearchPage> {
  type Sent = { rows?: unknown; groupList?: unknown[] | null; prifundList?: unknown[] | null }
  const page = await requestData<Sent>(`${FUND_PATH}/fundInfoSearch`, params)
  return { ...paged(readFund)(page), hasOthers: Boolean(page?.groupList?.length || page?.prifundList?.length) }
}

/** The words that advisors search for most. */
export async function requestHotSearch(): Promise<string[]> {
  const { RETURN } = await request<{ RETURN?: ReturnEnvelope<Fields[]> | null }>({
    path: FUND_SERVICE,
    params: { SERVERID: 'PBFD02104' },
  })
  return (RETURN?.DATA ?? []).flatMap(({ KEY_WORD }) => (KEY_WORD ? [String(KEY_WORD)] : []))
}

/** The best sellers that the products tab shows. */
export const useQueryThreeHotSellFundList = (params: Paging & { orderType: string }) =>
  useQuery({
    queryKey: [QueryKeys.HotSellFundList, 'three', params],
    queryFn: () => requestHotSellFundList(params),
  })

const PAGE_SIZE = '30'
const paging = { initialPageParam: '1', getNextPageParam: getInfiniteQueryNextPage }

export const useInfiniteQueryHotSellFundList = ({ params }: { params: FundFilter }) =>
  useInfiniteQuery({
    queryKey: [QueryKeys.HotSellFundList, 'Infinite', params],
    queryFn: ({ pageParam }) => requestHotSellFundList({ ...params, page: pageParam, rows: PAGE_SIZE }),
    ...paging,
  })

export const useInfiniteQueryFundInfoSearch = ({ params }: { params: FundFilter & { keyword: string } }) =>
  useInfiniteQuery({
    queryKey: [QueryKeys.FundInfoSearch, 'Infinite', params],
    queryFn: ({ pageParam }) => requestSearch({ ...params, page: pageParam, rows: PAGE_SIZE }),
    ...paging,
  })

import { useInfiniteQuery, useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { ovlRequest } from '../http/client'
import { request } from '../http/fetchClient'
import type { ReturnEnvelope } from '../http/serverReply'
import { getInfiniteQueryNextPage } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestData,
  type Texts,
  toPage,
} from './requestData'

/** The two series of portfolios that have a shelf of their own. */
export const ProductCategoryCode = { KQYX: 'KQYX', MBY: 'MBY' } as const
export type ProductCategoryCode = (typeof ProductCategoryCode)[keyof typeof ProductCategoryCode]

const productTexts = [
  'productName',
  'productCode',
  'groupUrl',
  'recommendExtension',
  'productCharacteristicExt',
  'riskType',
  'productProfitValue',
  'productProfitType',
  'targetProfit',
  'advisorFrom',
] as const

/**
 * A portfolio on a shelf. `groupUrl` is its web page; `recommendExtension` holds selling points joined by ";"; profits are
 * in percent; `advisorFrom` names the firm that runs a target-profit portfolio.
 */
export type RelatedProduct = Texts<(typeof productTexts)[number]>

export async function requestProductShelf(params: {
  categoryCode: ProductCategoryCode
}): Promise<RelatedProduct[] | null> {
  const shelf = await requestData<{ relatedProductList?: Reply<keyof RelatedProduct>[] | null }>(
    '/fund/product/productShelf',
    { ...params, isNewCloudCommend: '1' },
  )
  return shelf && (shelf.relatedProductList ?? []).map((product) => readTexts(product, productTexts))
}

export const useQueryProductShelf = (params: { categoryCode: ProductCategoryCode }) =>
  useQuery({ queryKey: [QueryKeys.ProductShelf, params], queryFn: () => requestProductShelf(params) })

const FUND_SERVICE = '/fundmobile/mobile/fundService'

/** The money-market fund behind the company's cash product. */
export const TILL_DEFULT_FUND_CODE = '001909'
const CASH_PRODUCT = { fundCode: TILL_DEFULT_FUND_CODE, SERVERID: 'FDSJV005' }

/** The cash product's seven-day yield, in percent as the server writes it; empty when it has none. */
export type CashManagement = { incomeRatio: string }

export async function requestCashManagement(): Promise<CashManagement | null> {
  const { RETURN } = await ovlRequest<{ RETURN?: ReturnEnvelope<{ INCOME_RATIO?: Figure }> | null }>({
    path: FUND_SERVICE,
    params: CASH_PRODUCT,
  })
  return RETURN ? { incomeRatio: String(RETURN.DATA?.INCOME_RATIO || '') } : null
}

export const useQueryCashManagement = () =>
  useQuery({ queryKey: [QueryKeys.CashManagement, CASH_PRODUCT], queryFn: requestCashManagement })

const fundTexts = ['fundCode', 'fundName', 'fundType', 'fundTag'] as const
const fundFigures = [
  'unitNv',
  'netValue',
  'sevenDaysAnnualizeReturn',
  'currYearGrowthRate',
  'nvDailyGrowthRate',
  'oneMothGrowthRate',
  'threeMonthGrowthRate',
  'sixMonthGrowthRate',
  'oneYearGrowthRate',
  'twoYearGrowthRate',
  'threeYearGrowthRate',
  'sinceStartGrowthRate',
] as const

/** A fund in a list. Rates are in percent; `netValue` is a money-market fund's income for ten thousand shares. */
export type FundListItem = Texts<(typeof fundTexts)[number]> & Figures<(typeof fundFigures)[number]>
type FundPageReply = { total?: Figure; rows?: Reply<keyof FundListItem>[] | null }

const toFund = (fund: Reply<keyof FundListItem>): FundListItem => ({
  ...readTexts(fund, fundTexts),
  ...readFigures(fund, fundFigures),
})

const FUND_PATH = '/fund/fundInfoCommonUsed'

type Paging = { page: string; rows: string }
/** Empty texts stand for all periods or types. */
export type FundFilter = { orderType: string; fundType: string }

export async function requestHotSellFundList(params: Paging & Partial<FundFilter>): Promise<Page<FundListItem>> {
  return toPage(await requestData<FundPageReply>(`${FUND_PATH}/hotSellFundList`, params), toFund)
}

/** A page of funds, and whether portfolios or private funds fit the keyword as well. */
export type FundSearchPage = Page<FundListItem> & { hasOthers: boolean }

export async function requestSearch(
  params: Paging & Partial<FundFilter> & { keyword: string },
): Promise<FundSearchPage> {
  const page = await requestData<FundPageReply & Record<'groupList' | 'prifundList', unknown[] | null | undefined>>(
    `${FUND_PATH}/fundInfoSearch`,
    params,
  )
  return { ...toPage(page, toFund), hasOthers: Boolean(page?.groupList?.length || page?.prifundList?.length) }
}

/** The words that advisors search for most. */
export async function requestHotSearch(): Promise<string[]> {
  const { RETURN } = await request<{ RETURN?: ReturnEnvelope<Reply<'KEY_WORD'>[]> | null }>({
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

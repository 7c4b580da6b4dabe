import { useInfiniteQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { getInfiniteQueryNextPage, type PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import type { AdvisoryView } from './customerDetail'
import { type Fields, figure, list, optional, paged, record, requestData, requestRecord, text } from './requestData'

/** The server's names for the members of a holding, by the kind of product (`TYPE`). */
const fieldsByType = {
  /** Products with a fixed end, an expected income and coupons. */
  '1': {
    productName: 'PRODUCT_NAME',
    investAmount: 'INVEST_AMOUNT',
    expectIncome: 'EXPECT_INCOME',
    cardAmount: 'CARD_AMOUNT',
    investTime: 'INVEST_DATE',
    endDate: 'END_DATE',
    clearDate: 'CLEAR_DATE',
  },
  /** Products with an expected income that can be redeemed from a day on. */
  '2': {
    qsType: 'QS_TYPE',
    fundCode: 'FUND_CODE',
    fundName: 'FUND_NAME',
    marketValue: 'MARKET_VALUE',
    holdShare: 'HOLD_SHARE',
    netValue: 'NAV_VALUE',
    expectIncome: 'EXPECT_INCOME',
    applyAmount: 'APPLY_AMOUNT',
    endDate: 'END_DATE',
    canRedeemDate: 'CAN_REDEEM_DATE',
  },
  /** Single funds. */
  '3': {
    type: 'IS_LC',
    fundCode: 'FUND_CODE',
    fundName: 'FUND_NAME',
    fundType: 'FUND_TYPE',
    marketValue: 'MARKET_VALUE',
    canRedeemDate: 'CAN_REDEEM_DATE',
    holdShare: 'HOLD_SHARE',
    netValue: 'NAV_VALUE',
    fundHoldingIncome: 'FUND_HOLDING_INCOME',
    fundHoldingRate: 'FUND_HOLDING_RATE',
    BANK_ACCOUNT: 'BANK_ACCOUNT',
    BANK_NAME: 'BANK_NAME',
  },
  /** Cash management. */
  '4': {
    type: 'IS_JV',
    fundCode: 'FUND_CODE',
    fundName: 'FUND_NAME',
    fundType: 'FUND_TYPE',
    marketValue: 'MARKET_VALUE',
    accumulatedProfit: 'ACCUMULATED_PROFIT',
    holdShare: 'HOLD_SHARE',
    netValue: 'NAV_VALUE',
    incomeState: 'CHI_SHOU',
    fundHoldingIncome: 'FUND_HOLDING_INCOME',
    fundHoldingRate: 'FUND_HOLDING_RATE',
  },
  /** Portfolios. */
  '5': {
    fundCode: 'FUND_CODE',
    fundName: 'FUND_NAME',
    marketValue: 'MARKET_VALUE',
    incomeState: 'CHI_SHOU',
    groupSource: 'GROUP_SOURCE',
    accumulatedProfit: 'ACCUMULATED_PROFIT',
    accumulatedProfitRate: 'ACCUMULATED_PROFIT_RATE',
    holdingIncome: 'HOLDING_INCOME',
    holdingIncomeRate: 'HOLDING_INCOME_RATE',
    CAN_ADJUST: 'CAN_ADJUST',
    BANK_ACCOUNT: 'BANK_ACCOUNT',
    BANK_NAME: 'BANK_NAME',
  },
  /** Automatic investments. */
  '6': {
    fundCode: 'FUND_CODE',
    fundName: 'FUND_NAME',
    fundType: 'FUND_TYPE',
    totalInvestAmount: 'TOTAL_FIXINVEST_AMOUNT',
    fixInvestAmount: 'FIXINVEST_AMOUNT',
    investCycle: 'INVEST_CYCLE',
    signDate: 'SIGN_DATE',
  },
  /** Private funds; here `holdShare` is an amount. */
  '8': {
    lockPeriod: 'periodLockUpTime',
    productId: 'productId',
    originalAmount: 'originalAmount',
    holdShare: 'currentMarketValue',
    investmentId: 'investmentId',
    beginDate: 'productStartDate',
    investCount: 'investCount',
    lastNetValue: 'lastNetValue',
    productState: 'productState',
    actual_share: 'actual_share',
    fundName: 'productName',
    periodType: 'periodType',
    allIncome: 'allIncome',
    allIncomeRate: 'allIncomeRate',
  },
  /** Products of the exchange platform. */
  '9': {
    fundName: 'PRODUCT_NAME',
    investAmount: 'INVEST_AMOUNT',
    endDate: 'END_DATE',
    investDate: 'INVEST_DATE',
    beginDate: 'INTEREST_DATE',
  },
} as const

type HoldingType = keyof typeof fieldsByType
/** As sent: amounts are yuan, and some codes count only as a number or as a text. */
export type CustomerHoldingRow<Type extends HoldingType = HoldingType> = Type extends HoldingType
  ? { [name in keyof (typeof fieldsByType)[Type]]?: Figure }
  : never

type HoldingsParams = {
  CUSTOMER_USER_ID: string
  idCardNo: string
  CUSTOMER_IDCARD_NO: string
  ONLY_OFFLINE: string
  TYPE: HoldingType
  PAGE_NO: string
  PAGE_SIZE: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}

export async function requestCustomerHoldFundList(params: HoldingsParams): Promise<PagedRows<CustomerHoldingRow>> {
  const reply = await requestRecord<PagedRows<Record<string, Figure>>>('/wd/achievements/tradeDetailList', params)
  return { total: reply.total, rows: transformRawDetail(params.TYPE, reply.rows ?? []) }
}

function transformRawDetail(type: HoldingType, rows: Record<string, Figure>[]): CustomerHoldingRow[] {
  const fields = Object.entries(fieldsByType[type])
  return rows.map((row) => {
    const holding: CustomerHoldingRow = Object.fromEntries(fields.map(([name, sent]) => [name, row[sent] ?? null]))
    return type === '4' && Number(row.IS_JV) === 1 ? { ...holding, fundName: 'Cofferly' } : holding
  })
}

export type HoldingsQuery = {
  customerUserId: string
  customerIdCardNo: string
  /** "1" for a friend without an account in the app. */
  onlyOffline: string
  type: HoldingType
  touguCustomerView: AdvisoryView
}

export function useInfiniteQueryCustomerHoldFundList(query: HoldingsQuery) {
  const { customerUserId, customerIdCardNo, onlyOffline, type, touguCustomerView } = query
  return useInfiniteQuery({
    queryKey: [
      QueryKeys.CustomerHoldFunds,
      customerUserId,
      customerIdCardNo,
      onlyOffline,
      type,
      touguCustomerView,
    ] as const,
    queryFn: ({ pageParam }) =>
      requestCustomerHoldFundList({
        CUSTOMER_USER_ID: customerUserId,
        idCardNo: customerIdCardNo,
        CUSTOMER_IDCARD_NO: customerIdCardNo,
        ONLY_OFFLINE: onlyOffline,
        TYPE: type,
        PAGE_NO: pageParam,
        PAGE_SIZE: '10',
        TOUGU_CUSTOMER_VIEW: touguCustomerView,
      }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
  })
}

/** The friend whose private funds are asked about. */
type Holder = { CUSTOMER_USER_ID: string; CUSTOMER_IDCARD_NO: string }

/** One purchase of a private fund; amounts are yuan. */
const readSubscription = record({
  productStartDate: text,
  productId: text,
  investmentId: text,
  productName: text,
  currentMarketValue: figure,
  originalAmount: figure,
})
export type PrivateSubscriptionRow = ReturnType<typeof readSubscription>

export const requestSmProductDetailList = async (params: Holder & { productId: string }) =>
  record({ rows: list(readSubscription) })(await requestRecord('/wd/achievements/smProductDetailList', params)).rows

const readSubscriptionDetail = record({
  /** The fund's latest price. */
  endNav: text,
  endNavDate: text,
  /** The price at which the shares were bought. */
  openNav: text,
  openNavDate: text,
  startNavDate: text,
  lockDate: text,
  contractNo: text,
  bankName: text,
  bankNo: text,
  marketValue: figure,
  redeemShare: figure,
  possessDayNum: figure,
  /** The fund has a page of its own. */
  hasDetail: (sent: unknown) => sent === true,
  /** Days of purchase, in milliseconds. */
  productOpenDate: (days?: Fields[] | null) =>
    (days ?? []).flatMap((day) => {
      const openDate = figure(day.openDate)
      return openDate === null ? [] : [{ openDate }]
    }),
})
const toSubscriptionDetail = (reply: Fields) => ({
  ...readSubscriptionDetail(reply),
  holdShare: figure(reply.actual_share),
})
export type PrivateSubscriptionDetail = ReturnType<typeof toSubscriptionDetail>

/** Null when the server doesn't know the purchase. */
export const requestSmProductDetail = async (
  params: Holder & { productId: string; productType: '0'; investmentId: string },
) => optional(toSubscriptionDetail)(await requestData('/fund/privateFund/productDetail', params))

/** A paper about a private fund. */
const readDocument = record({
  fileName: text,
  createTime: text,
  uri: text,
  /** An explanation in marked-up text. */
  reportDetail: text,
})
export type PrivateProductDocument = ReturnType<typeof readDocument>

export const loadPrivateProductInfoData = async (params: { page: string; size: string; productId: string }) =>
  paged(readDocument)(await requestRecord('/fund/privateFund/productAccessories', params))

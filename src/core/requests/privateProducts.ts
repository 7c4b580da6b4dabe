import { asSent, count, figure, list, optional, record, requestData, requestRecord, text } from './requestData'

/** A private fund as it is offered. */
const readProduct = record({
  productId: text,
  productName: text,
  /** "1" to "4", or the state's text. */
  saleState: text,
  subTitle: text,
  /** The second character is the level, 1 to 5. */
  riskLevel: text,
  saleChannel: text,
  /** The caption of a figure. */
  keyword1: text,
  /** The figure itself. */
  keyword1Describe: text,
  keyword2: text,
  keyword2Describe: text,
  minInvestAmount: text,
  periodLockUpDate: text,
  /** Several, with ";" between them. */
  productLabel: text,
})
export type PrivateShelfProduct = ReturnType<typeof readProduct>

const readProducts = record({ rows: list(readProduct) })
export const requestPrivateSelectedList = async () =>
  readProducts(await requestData('/fund/onlinePriFund/topProductList')).rows

const readFacts = record({
  id: text,
  parentId: text,
  categoryCode: text,
  categoryName: text,
  categoryDescribe: text,
  /** The icon's path. */
  uri: text,
  categoryOrder: count,
  productCount: count,
})
export type PrivateCategory = ReturnType<typeof readFacts> & {
  /** The roots hold the categories that have products. */
  childCategoryList: PrivateCategory[]
}
type CategoryReply = { childCategoryList?: CategoryReply[] | null }
const toCategory = (category: CategoryReply): PrivateCategory => ({
  ...readFacts(category),
  childCategoryList: list(toCategory)(category.childCategoryList),
})

const readCategories = record({ categoryList: list(toCategory) })
export const requestPrivateCategoryList = async (params = {}) =>
  readCategories(await requestData('/fund/onlinePriFund/categoryList', params)).categoryList

const readCategoryProducts = record({ rows: optional(list(readProduct)) })
/** The products of one category, or of all below a root; null when the reply has no list. */
export const requestPrivateCategoryProducts = async (
  params: { currentCategoryId?: string; rootCategoryId?: string } = {},
) => readCategoryProducts(await requestData('/fund/onlinePriFund/categoryProductList', params)).rows

export const requestPrivateProductById = async (params: { productId: string }) =>
  readProduct(await requestData('/fund/onlinePriFund/categoryProductDetail', params))

const readReservations = record({ undoneCount: count })
/** Counts the advisor's reservations that are still being dealt with. */
export const requestReservelInProcess = async (params = {}) =>
  readReservations(await requestData('/fund/prifund/ProductReserve/getReserveInProcess', params))

const readFees = list(record({ feeValue: text, feeRate: text }))
export type PrivateProductFee = ReturnType<typeof readFees>[number]

const readFile = record({
  fileName: text,
  uri: text,
  createTime: text,
  /** In bytes. */
  length: count,
})
export type PrivateProductFile = ReturnType<typeof readFile>

const readDetail = record({
  productName: text,
  recordNumber: text,
  managers: text,
  custodian: text,
  periodLockUpTime: text,
  /** HTML. */
  riskTips: text,
  maxRetracement: text,
  volatility: text,
  sharpeRatio: text,
  riskIndicatorDesc: text,
  fixedOpenDate: text,
  apply_time_describe: text,
  open_day_describe: text,
  account_time_describe: text,
  /** Times are written "2030-05-01 09:30:00". */
  raiseStartDate: text,
  raiseEndDate: text,
  openDate: text,
  themeTitle1: text,
  themeTitle2: text,
  themeTitle3: text,
  /** HTML. */
  themeIntroduce1: text,
  themeIntroduce2: text,
  themeIntroduce3: text,
  showDuringType1: text,
  showDuringType2: text,
  showDuringType3: text,
  showDuringType4: text,
  showDuringType5: text,
  showDuringType6: text,
  /** A return in percent, or "--". */
  increaseRate1: text,
  increaseRate2: text,
  increaseRate3: text,
  increaseRate4: text,
  increaseRate5: text,
  increaseRate6: text,
  minInvestAmount: figure,
  increaseAmount: figure,
  appendMinInvestAmount: figure,
  appendIncreaseAmount: figure,
  redeemRemainderMarketValue: figure,
  redeemMinAmount: figure,
  // These codes are numbers; a text is not the same code.
  operationWay: asSent,
  periodLockUpType: asSent,
  profitDistribution: asSent,
  canRedeem: asSent,
  /** The places and the money that are left to reserve. */
  builder: record({ actualSurplus: figure, balance: figure }),
  productFee: record({ sgFee: readFees, shFee: readFees }),
  fileList: list(readFile),
})
export type PrivateProductDetail = ReturnType<typeof readDetail>

export const requestPrivateProductDetail = async (params: { productId: string }) =>
  readDetail(await requestRecord('/fund/onlinePriFund/queryPriFundDetails', { ...params, version: '2.0' }))

/** A question and its answer. */
const readProblem = record({ title: text, content: text })
export type PrivateCommonProblem = ReturnType<typeof readProblem>

export const requestPrivateCommonProblem = async (params: { recordNumber: string }) =>
  list(readProblem)(await requestData('/fund/priFundCommonQuestion/queryList', params))

/** Has the document at `fullUri` sent to an address. */
export const sendProductLibraryEmail = (params: { toUser: string; fileName: string; fullUri: string }) =>
  requestData('/simu/privateProductLibrary/sendProductLibraryEmail', params)

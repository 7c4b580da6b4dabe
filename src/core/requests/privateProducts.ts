import type { Figure } from '@/platform/money'
import { readFigure } from '@/platform/money'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const productTexts = [
  'productId',
  'productName',
  /** "1" to "4", or the state's text. */
  'saleState',
  'subTitle',
  /** The second character is the level, 1 to 5. */
  'riskLevel',
  'saleChannel',
  'keyword1',
  'keyword1Describe',
  'keyword2',
  'keyword2Describe',
  'minInvestAmount',
  'periodLockUpDate',
  /** Several, with ";" between them. */
  'productLabel',
] as const
/** A private fund as it is offered; "Describe" is a figure's value, the member without it its caption. */
export type PrivateShelfProduct = Texts<(typeof productTexts)[number]>

type ProductReply = Reply<keyof PrivateShelfProduct>
const toProduct = (row: ProductReply): PrivateShelfProduct => readTexts(row, productTexts)

export async function requestPrivateSelectedList(): Promise<PrivateShelfProduct[]> {
  const data = await requestData<{ rows?: ProductReply[] | null }>('/fund/onlinePriFund/topProductList')
  return (data?.rows ?? []).map(toProduct)
}

const categoryTexts = ['id', 'parentId', 'categoryCode', 'categoryName', 'categoryDescribe', 'uri'] as const
/** `uri` is the icon's path. The roots hold the categories that have products. */
export type PrivateCategory = Texts<(typeof categoryTexts)[number]> & {
  categoryOrder: number
  productCount: number
  childCategoryList: PrivateCategory[]
}
type CategoryReply = Reply<(typeof categoryTexts)[number] | 'categoryOrder' | 'productCount'> & {
  childCategoryList?: CategoryReply[] | null
}
const toCategory = (row: CategoryReply): PrivateCategory => ({
  ...readTexts(row, categoryTexts),
  categoryOrder: readFigure(row.categoryOrder) ?? 0,
  productCount: readFigure(row.productCount) ?? 0,
  childCategoryList: (row.childCategoryList ?? []).map(toCategory),
})

export async function requestPrivateCategoryList(params = {}): Promise<PrivateCategory[]> {
  const data = await requestData<{ categoryList?: CategoryReply[] | null }>('/fund/onlinePriFund/categoryList', params)
  return (data?.categoryList ?? []).map(toCategory)
}

/** The products of one category, or of all below a root; null when the reply has no list. */
export async function requestPrivateCategoryProducts(
  params: { currentCategoryId?: string; rootCategoryId?: string } = {},
): Promise<PrivateShelfProduct[] | null> {
  const path = '/fund/onlinePriFund/categoryProductList'
  const data = await requestData<{ rows?: ProductReply[] | null }>(path, params)
  return data?.rows?.map(toProduct) ?? null
}

export async function requestPrivateProductById(params: { productId: string }): Promise<PrivateShelfProduct> {
  return toProduct((await requestData<ProductReply>('/fund/onlinePriFund/categoryProductDetail', params)) ?? {})
}

/** How many of the advisor's reservations are still being dealt with. */
export async function requestReservelInProcess(params = {}) {
  const path = '/fund/prifund/ProductReserve/getReserveInProcess'
  const data = await requestData<Reply<'undoneCount'>>(path, params)
  return { undoneCount: readFigure(data?.undoneCount) ?? 0 }
}

// biome-ignore format: a vocabulary reads better in lines
const detailTexts = [
  'productName', 'recordNumber', 'managers', 'custodian', 'periodLockUpTime', 'riskTips',
  'maxRetracement', 'volatility', 'sharpeRatio', 'riskIndicatorDesc',
  'fixedOpenDate', 'apply_time_describe', 'open_day_describe', 'account_time_describe',
  'raiseStartDate', 'raiseEndDate', 'openDate',
  'themeTitle1', 'themeTitle2', 'themeTitle3', 'themeIntroduce1', 'themeIntroduce2', 'themeIntroduce3',
  'showDuringType1', 'showDuringType2', 'showDuringType3', 'showDuringType4', 'showDuringType5', 'showDuringType6',
  'increaseRate1', 'increaseRate2', 'increaseRate3', 'increaseRate4', 'increaseRate5', 'increaseRate6',
] as const
const detailAmounts = [
  'minInvestAmount',
  'increaseAmount',
  'appendMinInvestAmount',
  'appendIncreaseAmount',
  'redeemRemainderMarketValue',
  'redeemMinAmount',
] as const
/** Numbers; a text is not the same code. */
type DetailCode = 'operationWay' | 'periodLockUpType' | 'profitDistribution' | 'canRedeem'

const feeTexts = ['feeValue', 'feeRate'] as const
export type PrivateProductFee = Texts<(typeof feeTexts)[number]>

const fileTexts = ['fileName', 'uri', 'createTime'] as const
/** `length` is the size in bytes. */
export type PrivateProductFile = Texts<(typeof fileTexts)[number]> & { length: number }

/**
 * Introductions and risk tips are HTML, `increaseRate` is a return in percent or "--", amounts are in yuan, and times are
 * written "2030-05-01 09:30:00".
 */
export type PrivateProductDetail = Texts<(typeof detailTexts)[number]> &
  Figures<(typeof detailAmounts)[number]> &
  Record<DetailCode, Figure> & {
    /** How many places and how much money are left to reserve. */
    builder: Figures<'actualSurplus' | 'balance'>
    productFee: { sgFee: PrivateProductFee[]; shFee: PrivateProductFee[] }
    fileList: PrivateProductFile[]
  }

type FeeReply = Reply<keyof PrivateProductFee>
type DetailReply = Reply<(typeof detailTexts)[number] | (typeof detailAmounts)[number] | DetailCode> & {
  builder?: Reply<'actualSurplus' | 'balance'> | null
  productFee?: { sgFee?: FeeReply[] | null; shFee?: FeeReply[] | null } | null
  fileList?: Reply<keyof PrivateProductFile>[] | null
}

export async function requestPrivateProductDetail(params: { productId: string }): Promise<PrivateProductDetail> {
  const path = '/fund/onlinePriFund/queryPriFundDetails'
  const reply = await requestRecord<DetailReply>(path, { ...params, version: '2.0' })
  const { operationWay, periodLockUpType, profitDistribution, canRedeem, productFee } = reply
  const toFee = (fee: FeeReply) => readTexts(fee, feeTexts)
  return {
    ...readTexts(reply, detailTexts),
    ...readFigures(reply, detailAmounts),
    ...{ operationWay, periodLockUpType, profitDistribution, canRedeem },
    builder: readFigures(reply.builder ?? {}, ['actualSurplus', 'balance']),
    productFee: { sgFee: (productFee?.sgFee ?? []).map(toFee), shFee: (productFee?.shFee ?? []).map(toFee) },
    fileList: (reply.fileList ?? []).map((file) => ({
      ...readTexts(file, fileTexts),
      length: readFigure(file.length) ?? 0,
    })),
  }
}

/** A question and its answer. */
export type PrivateCommonProblem = Texts<'title' | 'content'>

export async function requestPrivateCommonProblem(params: { recordNumber: string }): Promise<PrivateCommonProblem[]> {
  const rows = await requestData<Reply<keyof PrivateCommonProblem>[]>('/fund/priFundCommonQuestion/queryList', params)
  return (rows ?? []).map((row) => readTexts(row, ['title', 'content']))
}

/** Has the document at `fullUri` sent to an address. */
export const sendProductLibraryEmail = (params: { toUser: string; fileName: string; fullUri: string }) =>
  requestData('/simu/privateProductLibrary/sendProductLibraryEmail', params)

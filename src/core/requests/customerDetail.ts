import { useQuery } from '@tanstack/react-query'
import type { DateInput } from '@/platform/dates'
import { readFigure } from '@/platform/money'
import { ovlRequest } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type CustomerFamilyAsset, type FamilyAssetReply, toFamilyAsset } from './customerFamilyAsset'
import { type Page, type Reply, readTexts, requestData, requestRecord, showTime, toPage } from './requestData'

/** "1" when a manager looks at one of the big clients. */
export type AdvisoryView = '1' | ''

const customerTexts = [
  'userId',
  'realName',
  'phoneNum',
  'idcardNo',
  'sex',
  'birthday',
  'riskAssessmentName',
  'headPic',
  'remark',
] as const

/** A friend of the advisor's. `realName` counts only once the identity is proved; `sex` is "男" or "女". */
export type CustomerInfo = Record<(typeof customerTexts)[number], string> & {
  isVerified: boolean
  age: number | null
  registTime: DateInput
  loginTime: DateInput
  /** 0 for no VIP. */
  levelNum: number
  /** The advisor's own groups that the friend is in. */
  groupNames: string[]
  custAsset: CustomerFamilyAsset
  /** Held on the exchange platform and in private funds, in yuan. */
  jjsTotal: number | null
  smTotal: number | null
}

export async function requestCustomerInfo(params: {
  USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}): Promise<CustomerInfo> {
  const reply = await requestRecord<
    Reply<(typeof customerTexts)[number] | 'certification' | 'age' | 'levelNum' | 'jjsTotal' | 'smTotal'> & {
      registTime?: DateInput
      loginTime?: DateInput
      groupInfo?: Reply<'groupName'>[] | null
      custAsset?: FamilyAssetReply | null
    }
  >('/wd/WdCustomer/customerInfoNew', params)
  return {
    ...readTexts(reply, customerTexts),
    isVerified: readFigure(reply.certification) === 1,
    age: readFigure(reply.age),
    registTime: reply.registTime,
    loginTime: reply.loginTime,
    levelNum: readFigure(reply.levelNum) ?? 0,
    groupNames: (reply.groupInfo ?? []).map(({ groupName }) => String(groupName ?? '')).filter(Boolean),
    custAsset: toFamilyAsset(reply.custAsset),
    jjsTotal: readFigure(reply.jjsTotal),
    smTotal: readFigure(reply.smTotal),
  }
}

/** What a friend holds in each portfolio and kind of single fund, and the server's word for it. */
const stocks = {
  cvStock: 'CV_CUN',
  cvqgcun: 'CVQG_CUN',
  cvggcun: 'CVGG_CUN',
  cvwjcun: 'CVWJ_CUN',
  cvjqcun: 'CVJQ_CUN',
  ozqyyxCun: 'OZQY_CUN',
  ozwbqyCun: 'OZWB_CUN',
  ozzsldCun: 'OZZS_CUN',
  dkyfcun: 'DKYF_CUN',
  dkaxcun: 'DKAX_CUN',
  dkjycun: 'DKJY_CUN',
  hqwSixCun: 'HQW_SIX_CUN',
  hqwSevenCun: 'HQW_SEVEN_CUN',
  hqwEightCun: 'HQW_EIGHT_CUN',
  hqwNineCun: 'HQW_NINE_CUN',
  pqqqCun: 'PQQQ_CUN',
  qzCun: 'QZ_CUN',
  /** All but money-market funds, and those. */
  fhjStock: 'FHJ_CUN',
  hjcun: 'HJ_CUN',
} as const
type Stock = keyof typeof stocks

/** In yuan; 0 where the server leaves out what the friend doesn't have. */
export type CustomerTransInfo = Record<Stock, number> & {
  /** This month's purchases and redemptions. */
  purchaseAmount: number
  redeemAmount: number
  accumulatedProfit: number
  /** The day of the figures, as "2030-05-10"; may be empty. */
  profitDate: string
}

export async function requestCustomerTransInfo({
  userId = '',
  CUSTOMER_IDCARD_NO = '',
  TOUGU_CUSTOMER_VIEW = '',
}: {
  userId?: string
  CUSTOMER_IDCARD_NO?: string
  TOUGU_CUSTOMER_VIEW?: AdvisoryView
}): Promise<CustomerTransInfo> {
  const reply = await requestRecord<
    Reply<(typeof stocks)[Stock] | 'SHENGOU_Amount' | 'SHUHUI_Amount' | 'accumulatedProfit' | 'profitDate'>
  >('/wd/WdCustomer/wdCustomerTransInfo', { USER_ID: userId, promoCode: '', CUSTOMER_IDCARD_NO, TOUGU_CUSTOMER_VIEW })
  const held = Object.entries(stocks).map(([name, field]) => [name, readFigure(reply[field]) ?? 0])
  return {
    ...(Object.fromEntries(held) as Record<Stock, number>),
    purchaseAmount: readFigure(reply.SHENGOU_Amount) ?? 0,
    redeemAmount: readFigure(reply.SHUHUI_Amount) ?? 0,
    accumulatedProfit: readFigure(reply.accumulatedProfit) ?? 0,
    profitDate: String(reply.profitDate ?? ''),
  }
}

/** Material of the advisor's that a friend has opened. */
export type AccessRecord = {
  viewDate: string
  viewTime: string
  /** 1 daily paper, 2 weekly paper, 3 article, 4 the advisor's card, 5 morning paper, 6 article of a morning paper. */
  newspaperType: number | null
  title: string
  newspaperId: string
}

export async function requestVisitorDetailByCus(params: {
  PAGE_NO: string
  PAGE_SIZE: string
  CUSTOMER_USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}): Promise<Page<AccessRecord>> {
  type Row = Reply<'VIEW_DATE' | 'VIEW_TIME' | 'NEWSPAPER_TYPE' | 'TITLE' | 'NEWSPAPER_ID'>
  return toPage(await requestData<PagedRows<Row>>('/wd/WdCustomer/customerVisitRecords', params), (row) => ({
    viewDate: String(row.VIEW_DATE ?? ''),
    viewTime: String(row.VIEW_TIME ?? ''),
    newspaperType: readFigure(row.NEWSPAPER_TYPE),
    title: String(row.TITLE ?? ''),
    newspaperId: String(row.NEWSPAPER_ID ?? ''),
  }))
}

/** Automatic investments. Each kind of plan comes in words of its own; a missing account or list has none. */
export type InvestPlanAccount = {
  [kind in 'fundPlanList' | 'groupPlanList' | 'hsGroupPlanList' | 'walletPlanList']?: unknown[] | null
}
export type InvestPlanRoot = {
  [account in 'cashAccount' | 'financeAccount' | 'persionAccount']?: InvestPlanAccount | null
}

export const requestCustomerInvestPlans = (params: {
  custUserId: string
  CUSTOMER_IDCARD_NO: string
  planStatus: 'now'
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}) => requestRecord<InvestPlanRoot>('/wd/WdCustomer/queryCustomerInvestPlans', params)

/** How far planning with a friend has come. */
export type CustomerAssetConf = {
  lastUpdateTime: string
  /** `status`: "1" done, "0" begun, "-1" not begun. */
  planTypeList: { planTypeName: string; status: string }[]
}

export async function requestAssetConf(params: { customerUserId: string }): Promise<CustomerAssetConf> {
  type ConfReply = Reply<'lastUpdateTime'> & { planTypeList?: Reply<'planTypeName' | 'status'>[] | null }
  const reply = await requestRecord<ConfReply>('/vq/customer/assetConf', params)
  return {
    lastUpdateTime: String(reply.lastUpdateTime ?? ''),
    planTypeList: (reply.planTypeList ?? []).map((plan) => readTexts(plan, ['planTypeName', 'status'])),
  }
}

export type ProductViews = { productName: string; viewCounts: number }

/** What a friend did in the app in the last seven days. */
export type CustomerBehavior = {
  viewNum: ProductViews[]
  /** Begun and not confirmed: purchases, automatic investments, redemptions. */
  purchaseNum: ProductViews[]
  investNum: ProductViews[]
  redeemNum: ProductViews[]
  /** `title` names what was commented on. */
  latelyComment: { comment: string; title: string; commentTime: string }[]
}

export async function requestCoutomerBehavior(userId: string): Promise<CustomerBehavior> {
  type Views = Reply<'productName' | 'viewCounts'>[] | null
  type BehaviorReply = { [name in 'viewNum' | 'purchaseNum' | 'investNum' | 'redeemNum']?: Views } & {
    latelyComment?: Reply<'comment' | 'title' | 'commentTime'>[] | null
  }
  const path = `/wd/WdCustomer/customerBehaviorAnalysis/${encodeURIComponent(userId)}`
  const reply = await requestData<BehaviorReply>(path)
  const toViews = (views: Views | undefined) =>
    (views ?? []).map(({ productName, viewCounts }) => ({
      productName: String(productName ?? ''),
      viewCounts: readFigure(viewCounts) ?? 0,
    }))
  return {
    viewNum: toViews(reply?.viewNum),
    purchaseNum: toViews(reply?.purchaseNum),
    investNum: toViews(reply?.investNum),
    redeemNum: toViews(reply?.redeemNum),
    latelyComment: (reply?.latelyComment ?? []).map((row) => readTexts(row, ['comment', 'title', 'commentTime'])),
  }
}

const serviceTexts = ['time', 'title', 'moneyOption', 'money', 'remarkOption', 'remark'] as const

/** A matter that the advisor was reminded of; each option names the value beside it. */
export type ServiceRecord = Record<(typeof serviceTexts)[number], string>

export async function requestServiceRecord(params: {
  idCardNo: string
  realName: string
  page: string
  rows: string
}): Promise<Page<ServiceRecord>> {
  type Row = Reply<keyof ServiceRecord>
  const page = await requestData<PagedRows<Row>>('/wd/MiravoHelperController/getCustomerSiMuInfo', params)
  return toPage(page, (row) => readTexts(row, serviceTexts))
}

/** Advice to stay in a private fund that is about to end; `continue_advice` is marked-up text. */
export type PriFundProposal = Record<'id' | 'title' | 'continue_advice', string>
type PriFundProposalParams = { /** The friend's identity-card number. */ clientCard: string }

export async function requestPriFundProposal(params: PriFundProposalParams): Promise<PriFundProposal[]> {
  type ProposalReply = { data?: Reply<keyof PriFundProposal>[] | null }
  const reply = await requestData<ProposalReply>('/wd/recommnd/queryPriFundProposal', params)
  return (reply?.data ?? []).map((row) => readTexts(row, ['id', 'title', 'continue_advice']))
}

export const useQueryPriFundProposal = (params: PriFundProposalParams) =>
  useQuery({ queryKey: [QueryKeys.PriFundProposa, params], queryFn: () => requestPriFundProposal(params) })

type Worth = { /** In yuan. */ allPageMarketValue: number | null }

/** What a friend holds of each kind. */
export type HoldDetailSummary = {
  /** Whether a portfolio has changed and the friend has yet to follow. */
  groupFund: Worth & { allPageCanAdjust: boolean }
  singleFund: Worth
  cashMng: Worth
  simu: Worth
}
type HoldDetailSummaryParams = {
  CUSTOMER_USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}

export async function requestHoldDetailSummary(params: HoldDetailSummaryParams): Promise<HoldDetailSummary> {
  type Kind = Reply<'allPageMarketValue' | 'allPageCanAdjust'> | null
  type SummaryReply = { [name in keyof HoldDetailSummary]?: Kind }
  const reply = await requestRecord<SummaryReply>('/wd/achievements/holdDetailSummary', params)
  const worth = (kind: Kind | undefined) => ({ allPageMarketValue: readFigure(kind?.allPageMarketValue) })
  return {
    groupFund: { ...worth(reply.groupFund), allPageCanAdjust: readFigure(reply.groupFund?.allPageCanAdjust) === 1 },
    singleFund: worth(reply.singleFund),
    cashMng: worth(reply.cashMng),
    simu: worth(reply.simu),
  }
}

export const useQueryHoldDetailSummary = (params: HoldDetailSummaryParams) =>
  useQuery({ queryKey: [QueryKeys.HoldDetailSummary, params], queryFn: () => requestHoldDetailSummary(params) })

/** Contents that the company changes without a new app: `sceneParam` is JSON. */
export type FundSceneParam = { sceneParam?: string | null }
type FundSceneParams = { sceneCode: string; sceneType: string }

export async function requestFundSceneParamList(params: FundSceneParams): Promise<FundSceneParam[]> {
  const path = '/fundmobile/rest/fund/fundSceneParamApp/listPage'
  return (await requestRecord<{ rows?: FundSceneParam[] | null }>(path, params)).rows ?? []
}

export function useQueryFundSceneParamList<Selected = FundSceneParam[]>({
  params,
  select,
}: {
  params: FundSceneParams
  select?: (rows: FundSceneParam[]) => Selected
}) {
  return useQuery({
    queryKey: [QueryKeys.FundSceneParamList, params],
    queryFn: () => requestFundSceneParamList(params),
    select,
  })
}

export type LoginRecordItem = {
  /** "KQT_MOBLIE" for this company's app. */
  loginFrom: string
  /** As "2030-05-10" and "08:07". */
  loginDate: string
  loginTime: string
}

/** The friend's latest ten sign-ins. */
export async function requestLoginInfo({ customerId }: { customerId: string }): Promise<LoginRecordItem[]> {
  type Row = { LOGIN_FROM?: string | null; LOGIN_TIME?: DateInput }
  const { RETURN } = await ovlRequest<{ RETURN?: { rows?: Row[] | null } | null }>({
    path: '/fundmobile/mobile/service',
    params: { user_id: customerId, TYPE: '3', page: 1, rows: 10, SERVERID: 'SHOP0006' },
  })
  return (RETURN?.rows ?? []).map(({ LOGIN_FROM, LOGIN_TIME }) => ({
    loginFrom: LOGIN_FROM ?? '',
    loginDate: showTime(LOGIN_TIME, 'yyyy-MM-dd'),
    loginTime: showTime(LOGIN_TIME, 'hh:mm'),
  }))
}

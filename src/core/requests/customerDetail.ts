import { useQuery } from '@tanstack/react-query'
import type { DateInput } from '@/platform/dates'
import { ovlRequest } from '../http/client'
import type { FormParams } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { toFamilyAsset } from './customerFamilyAsset'
import {
  count,
  type Fields,
  figure,
  flag,
  list,
  paged,
  record,
  requestData,
  requestRecord,
  showTime,
  text,
} from './requestData'

/** "1" when a manager looks at one of the big clients. */
export type AdvisoryView = '1' | ''

/** A friend of the advisor's. */
const readCustomer = record({
  userId: text,
  /** Counts only once the identity is proved. */
  realName: text,
  phoneNum: text,
  idcardNo: text,
  /** "男" or "女". */
  sex: text,
  birthday: text,
  riskAssessmentName: text,
  headPic: text,
  remark: text,
  age: figure,
  registTime: (sent: DateInput) => sent,
  loginTime: (sent: DateInput) => sent,
  /** 0 for no VIP. */
  levelNum: count,
  custAsset: toFamilyAsset,
  /** Held on the exchange platform, in yuan. */
  jjsTotal: figure,
  /** Held in private funds, in yuan. */
  smTotal: figure,
})
export type CustomerInfo = Awaited<ReturnType<typeof requestCustomerInfo>>

export async function requestCustomerInfo(params: {
  USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}) {
  type Reply = Fields & { groupInfo?: Fields[] | null }
  const reply = await requestRecord<Reply>('/wd/WdCustomer/customerInfoNew', params)
  return {
    ...readCustomer(reply),
    isVerified: flag(reply.certification),
    /** The advisor's own groups that the friend is in. */
    groupNames: (reply.groupInfo ?? []).map(({ groupName }) => text(groupName)).filter(Boolean),
  }
}

/** In yuan. The server leaves out everything that the friend doesn't have, which is 0 then. */
const toTransInfo = (reply: Fields) => ({
  // Each portfolio and kind of single fund.
  cvStock: count(reply.CV_CUN),
  cvqgcun: count(reply.CVQG_CUN),
  cvggcun: count(reply.CVGG_CUN),
  cvwjcun: count(reply.CVWJ_CUN),
  cvjqcun: count(reply.CVJQ_CUN),
  ozqyyxCun: count(reply.OZQY_CUN),
  ozwbqyCun: count(reply.OZWB_CUN),
  ozzsldCun: count(reply.OZZS_CUN),
  dkyfcun: count(reply.DKYF_CUN),
  dkaxcun: count(reply.DKAX_CUN),
  dkjycun: count(reply.DKJY_CUN),
  hqwSixCun: count(reply.HQW_SIX_CUN),
  hqwSevenCun: count(reply.HQW_SEVEN_CUN),
  hqwEightCun: count(reply.HQW_EIGHT_CUN),
  hqwNineCun: count(reply.HQW_NINE_CUN),
  pqqqCun: count(reply.PQQQ_CUN),
  qzCun: count(reply.QZ_CUN),
  /** All funds but money-market ones. */
  fhjStock: count(reply.FHJ_CUN),
  /** Money-market funds. */
  hjcun: count(reply.HJ_CUN),
  /** This month's purchases and redemptions. */
  purchaseAmount: count(reply.SHENGOU_Amount),
  redeemAmount: count(reply.SHUHUI_Amount),
  accumulatedProfit: count(reply.accumulatedProfit),
  /** The day of the figures, as "2030-05-10"; may be empty. */
  profitDate: text(reply.profitDate),
})
export type CustomerTransInfo = ReturnType<typeof toTransInfo>

export async function requestCustomerTransInfo({
  userId = '',
  CUSTOMER_IDCARD_NO = '',
  TOUGU_CUSTOMER_VIEW = '',
}: {
  userId?: string
  CUSTOMER_IDCARD_NO?: string
  TOUGU_CUSTOMER_VIEW?: AdvisoryView
}) {
  const params = { USER_ID: userId, promoCode: '', CUSTOMER_IDCARD_NO, TOUGU_CUSTOMER_VIEW }
  return toTransInfo(await requestRecord('/wd/WdCustomer/wdCustomerTransInfo', params))
}

/** Material of the advisor's that a friend has opened. */
const toAccessRecord = (row: Fields) => ({
  viewDate: text(row.VIEW_DATE),
  viewTime: text(row.VIEW_TIME),
  /** 1 daily paper, 2 weekly paper, 3 article, 4 the advisor's card, 5 morning paper, 6 article of a morning paper. */
  newspaperType: figure(row.NEWSPAPER_TYPE),
  title: text(row.TITLE),
  newspaperId: text(row.NEWSPAPER_ID),
})
export type AccessRecord = ReturnType<typeof toAccessRecord>

export const requestVisitorDetailByCus = async (params: {
  PAGE_NO: string
  PAGE_SIZE: string
  CUSTOMER_USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}) => paged(toAccessRecord)(await requestData('/wd/WdCustomer/customerVisitRecords', params))

/** Automatic investments. Each kind of plan has members of its own; a missing account or list has no plans. */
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

/** The progress of planning with a friend. */
const readAssetConf = record({
  lastUpdateTime: text,
  planTypeList: list(
    record({
      planTypeName: text,
      /** "1" done, "0" begun, "-1" not begun. */
      status: text,
    }),
  ),
})
export type CustomerAssetConf = ReturnType<typeof readAssetConf>

export const requestAssetConf = async (params: { customerUserId: string }) =>
  readAssetConf(await requestRecord('/vq/customer/assetConf', params))

const readViews = record({ productName: text, viewCounts: count })
export type ProductViews = ReturnType<typeof readViews>

/** A friend's last seven days in the app. */
const readBehavior = record({
  viewNum: list(readViews),
  /** Purchases, begun and not confirmed, like the next two. */
  purchaseNum: list(readViews),
  /** Automatic investments. */
  investNum: list(readViews),
  /** Redemptions. */
  redeemNum: list(readViews),
  latelyComment: list(
    record({
      comment: text,
      /** The thing that was commented on. */
      title: text,
      commentTime: text,
    }),
  ),
})
export type CustomerBehavior = ReturnType<typeof readBehavior>

export const requestCoutomerBehavior = async (userId: string) =>
  readBehavior(await requestData(`/wd/WdCustomer/customerBehaviorAnalysis/${encodeURIComponent(userId)}`))

/**
 * Asks for something that is kept under the friend's identity card. A friend who isn't verified has no card: there is
 * nothing to find, and the server would refuse.
 */
const requestByCard = async (card: string, path: string, params: FormParams) =>
  card ? requestData<object>(path, params) : null

/** A matter that the advisor was reminded of; each option names the value beside it. */
const readService = record({
  time: text,
  title: text,
  moneyOption: text,
  money: text,
  remarkOption: text,
  remark: text,
})
export type ServiceRecord = ReturnType<typeof readService>

export const requestServiceRecord = async (params: {
  idCardNo: string
  realName: string
  page: string
  rows: string
}) => paged(readService)(await requestByCard(params.idCardNo, '/wd/MiravoHelperController/getCustomerSiMuInfo', params))

/** Advice to stay in a private fund that is about to end. */
const readProposal = record({
  id: text,
  title: text,
  /** Marked-up text. */
  continue_advice: text,
})
export type PriFundProposal = ReturnType<typeof readProposal>
type PriFundProposalParams = { /** The friend's identity-card number. */ clientCard: string }

export const requestPriFundProposal = async (params: PriFundProposalParams) =>
  record({ data: list(readProposal) })(
    await requestByCard(params.clientCard, '/wd/recommnd/queryPriFundProposal', params),
  ).data

export const useQueryPriFundProposal = (params: PriFundProposalParams) =>
  useQuery({ queryKey: [QueryKeys.PriFundProposa, params], queryFn: () => requestPriFundProposal(params) })

const readWorth = record({ allPageMarketValue: figure })
/** A friend's holdings of each kind, in yuan. */
const readHoldDetailSummary = record({
  groupFund: record({
    allPageMarketValue: figure,
    /** A portfolio has changed and the friend has yet to follow. */
    allPageCanAdjust: flag,
  }),
  singleFund: readWorth,
  cashMng: readWorth,
  simu: readWorth,
})
export type HoldDetailSummary = ReturnType<typeof readHoldDetailSummary>
type HoldDetailSummaryParams = {
  CUSTOMER_USER_ID: string
  CUSTOMER_IDCARD_NO: string
  TOUGU_CUSTOMER_VIEW: AdvisoryView
}

export const requestHoldDetailSummary = async (params: HoldDetailSummaryParams) =>
  readHoldDetailSummary(await requestRecord('/wd/achievements/holdDetailSummary', params))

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

const toLogin = ({ LOGIN_FROM, LOGIN_TIME }: Fields) => ({
  /** "KQT_MOBLIE" for this company's app. */
  loginFrom: text(LOGIN_FROM),
  /** As "2030-05-10" and "08:07". */
  loginDate: showTime(LOGIN_TIME, 'yyyy-MM-dd'),
  loginTime: showTime(LOGIN_TIME, 'hh:mm'),
})
export type LoginRecordItem = ReturnType<typeof toLogin>

/** The friend's latest ten sign-ins. */
export async function requestLoginInfo({ customerId }: { customerId: string }) {
  const { RETURN } = await ovlRequest<{ RETURN?: { rows?: Fields[] | null } | null }>({
    path: '/fundmobile/mobile/service',
    params: { user_id: customerId, TYPE: '3', page: 1, rows: 10, SERVERID: 'SHOP0006' },
  })
  return (RETURN?.rows ?? []).map(toLogin)
}

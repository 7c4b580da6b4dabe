import { requestFundAbstractDetail } from './funds'
import { figure, list, optional, paged, record, requestData, text } from './requestData'

/** The kinds of a fund's official notices. */
export const FundNoticeType = { All: '0', Distribution: '1', Regular: '2', Other: '3' } as const
export type FundNoticeType = (typeof FundNoticeType)[keyof typeof FundNoticeType]

type Fund = { fundCode: string }

const readArchives = record({
  fundFullName: text,
  fundSetupDate: text,
  fundMgrcomp: text,
  fundCustodianbank: text,
  fundInvestobject: text,
  fundInvestconception: text,
  fundInvestscope: text,
  fundCompareStandard: text,
  /** In 亿 yuan. */
  fundAssetsScale: figure,
})
export type FundArchivesMessage = ReturnType<typeof readArchives>

export const requestFundArchivesMessage = async (params: Fund) =>
  optional(readArchives)(await requestData('/fund/fundInfoCommonUsed/fundArchivesMessage', params))

/** A fund that somebody runs now. */
const readManagedFund = record({
  fundName: text,
  fundCode: text,
  tenureStartDate: text,
  /** The place among the funds of its type, and their number. */
  typeRank: text,
  typeNumber: text,
  /** In percent. */
  fundFundmanagerPeriodReturn: figure,
})
export type ManagedFund = ReturnType<typeof readManagedFund>

const readManager = record({
  preManagerName: text,
  /** A PNG picture in Base64. */
  fundManagerHeadImg: text,
  tenureStartDate: text,
  fundManagerIntroduce: text,
  /** In percent. */
  fundFundmanagerPeriodReturn: figure,
  productList: list(readManagedFund),
})

export const requestFundManagerDetail = async (params: Fund & { personalCode: string }) =>
  optional(readManager)(await requestData('/fund/fundInfoCommonUsed/fundManagerDetail', params))

const readNotice = record({ noticeId: text, infoTitle: text, infoPublDate: text })
export type FundNotice = ReturnType<typeof readNotice>

type NoticePage = Fund & { noticeType: FundNoticeType; page: string; rows: string }

export const requestFundNotice = async (params: NoticePage) =>
  paged(readNotice)(await requestData('/fund/jy/notice/findNoticeList', params))

export const requestFundNoticeDateil = (params: { noticeId: string }) => requestFundAbstractDetail('group', params)

const readDividend = record({
  recordDate: text,
  payDate: text,
  /** In yuan for ten shares. */
  unitDividendAmount: figure,
})

export const requestFundDividendInfo = async (params: Fund & { currPage: string; pageSize: string }) =>
  paged(readDividend)(await requestData('/fund/fundInfoCommonUsed/queryFundDividendInfo', params))

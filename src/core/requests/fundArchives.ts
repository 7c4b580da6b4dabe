import { requestFundAbstractDetail } from './funds'
import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts, toPage } from './requestData'

/** The kinds of a fund's official notices. */
export const FundNoticeType = { All: '0', Distribution: '1', Regular: '2', Other: '3' } as const
export type FundNoticeType = (typeof FundNoticeType)[keyof typeof FundNoticeType]

type Fund = { fundCode: string }

const messageTexts = [
  'fundFullName',
  'fundSetupDate',
  'fundMgrcomp',
  'fundCustodianbank',
  'fundInvestobject',
  'fundInvestconception',
  'fundInvestscope',
  'fundCompareStandard',
] as const

/** What is on file about a fund; its scale is in 亿 yuan. */
export type FundArchivesMessage = Texts<(typeof messageTexts)[number]> & Figures<'fundAssetsScale'>

export async function requestFundArchivesMessage(params: Fund): Promise<FundArchivesMessage | null> {
  const reply = await requestData<Reply<keyof FundArchivesMessage>>(
    '/fund/fundInfoCommonUsed/fundArchivesMessage',
    params,
  )
  return reply && { ...readTexts(reply, messageTexts), ...readFigures(reply, ['fundAssetsScale']) }
}

const managerTexts = ['preManagerName', 'fundManagerHeadImg', 'tenureStartDate', 'fundManagerIntroduce'] as const
const productTexts = ['fundName', 'fundCode', 'tenureStartDate', 'typeRank', 'typeNumber'] as const

/** A fund that somebody runs now, with its rank among the funds of its type. Returns are in percent. */
export type ManagedFund = Texts<(typeof productTexts)[number]> & Figures<'fundFundmanagerPeriodReturn'>

/** The portrait is a PNG picture in Base64. */
export type FundManagerDetail = Texts<(typeof managerTexts)[number]> &
  Figures<'fundFundmanagerPeriodReturn'> & { productList: ManagedFund[] }

export async function requestFundManagerDetail(
  params: Fund & { personalCode: string },
): Promise<FundManagerDetail | null> {
  const reply = await requestData<
    Reply<(typeof managerTexts)[number] | 'fundFundmanagerPeriodReturn'> & {
      productList?: Reply<keyof ManagedFund>[] | null
    }
  >('/fund/fundInfoCommonUsed/fundManagerDetail', params)
  return (
    reply && {
      ...readTexts(reply, managerTexts),
      ...readFigures(reply, ['fundFundmanagerPeriodReturn']),
      productList: (reply.productList ?? []).map((fund) => ({
        ...readTexts(fund, productTexts),
        ...readFigures(fund, ['fundFundmanagerPeriodReturn']),
      })),
    }
  )
}

const noticeTexts = ['noticeId', 'infoTitle', 'infoPublDate'] as const
export type FundNotice = Texts<(typeof noticeTexts)[number]>

type NoticePage = Fund & { noticeType: FundNoticeType; page: string; rows: string }

export async function requestFundNotice(params: NoticePage) {
  const page = await requestData<{ total?: number; rows?: Reply<keyof FundNotice>[] }>(
    '/fund/jy/notice/findNoticeList',
    params,
  )
  return toPage(page, (notice): FundNotice => readTexts(notice, noticeTexts))
}

export const requestFundNoticeDateil = (params: { noticeId: string }) => requestFundAbstractDetail('group', params)

const dividendTexts = ['recordDate', 'payDate'] as const
/** The amount is in yuan for ten shares. */
export type FundDividend = Texts<(typeof dividendTexts)[number]> & Figures<'unitDividendAmount'>

export async function requestFundDividendInfo(params: Fund & { currPage: string; pageSize: string }) {
  const page = await requestData<{ total?: number; rows?: Reply<keyof FundDividend>[] }>(
    '/fund/fundInfoCommonUsed/queryFundDividendInfo',
    params,
  )
  return toPage(
    page,
    (dividend): FundDividend => ({
      ...readTexts(dividend, dividendTexts),
      ...readFigures(dividend, ['unitDividendAmount']),
    }),
  )
}

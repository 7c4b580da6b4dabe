import { readFigure } from '@/platform/money'
import { NETWORK_BUSYNESS } from '../http/errors'
import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const recordTexts = ['combRequestNo', 'applyDate', 'combStatus'] as const
/** One payment. */
export type HsFixedInvestDetailFixRecord = Texts<(typeof recordTexts)[number]> & Figures<'applySum'>

/** An automatic investment into a portfolio; `groupUrl` is the portfolio's page. */
export type HsFixedInvestDetail = Texts<'groupUrl'> &
  Figures<'totalPayMoney' | 'totalPayCount'> & { fixRecord: HsFixedInvestDetailFixRecord[] }

export async function requestHsFixedInvestDetail(params: {
  scheduledProtocolId: string
  tradeAcco: string
  custUserId: string
}): Promise<HsFixedInvestDetail> {
  const reply = await requestRecord<
    Reply<'groupUrl' | 'totalPayMoney' | 'totalPayCount'> & {
      fixRecord?: Reply<keyof HsFixedInvestDetailFixRecord>[] | null
    }
  >('/fund/groupFixedInvestment/getFixedInvestDetail', params)
  // A plan without payments has an empty list; no list at all is a failure.
  if (!reply.fixRecord) throw new Error(NETWORK_BUSYNESS)
  return {
    groupUrl: String(reply.groupUrl ?? ''),
    ...readFigures(reply, ['totalPayMoney', 'totalPayCount']),
    fixRecord: reply.fixRecord.map((row) => ({
      ...readTexts(row, recordTexts),
      applySum: readFigure(row.applySum),
    })),
  }
}

const fundTexts = [
  'fundCode',
  'fundName',
  'fundBusinCode',
  'fundBusinName',
  'confirmDate',
  'confirmInfo',
  'shareAffirmDate',
] as const
const fundFigures = ['applyShare', 'applySum', 'fareSx', 'netvalue'] as const
export type HsFundOrder = Texts<(typeof fundTexts)[number]> & Figures<(typeof fundFigures)[number]>

const orderTexts = [
  'combName',
  'fundBusinCode',
  'fundBusinName',
  'fundBusinResult',
  'bankName',
  'bankAccount',
  'confirmCode',
  'failReason',
  'confirmInfo',
  'predictInfo',
  'acceptDate',
  'shareAffirmDate',
  'buyMethod',
] as const

/**
 * One payment with its orders for the portfolio's funds. `fundBusinResult` tells how many of them are done, as "2/5";
 * `buyMethod`: "1" paid from the wallet, "0" by bank card.
 */
export type HsTransactionDetail = Texts<(typeof orderTexts)[number]> &
  Figures<'applySum' | 'confirmAmount'> & { fundList: HsFundOrder[] }

/** Null when the server doesn't know the payment. */
export async function requestHsTransactionDetail(params: {
  combRequestNo: string
  custUserId: string
}): Promise<HsTransactionDetail | null> {
  const reply = await requestData<
    Reply<(typeof orderTexts)[number] | 'applySum' | 'confirmAmount'> & {
      fundList?: Reply<keyof HsFundOrder>[] | null
    }
  >('/fund/fundPortfolioQuery/getTransactionDetail', params)
  return (
    reply && {
      ...readTexts(reply, orderTexts),
      ...readFigures(reply, ['applySum', 'confirmAmount']),
      fundList: (reply.fundList ?? []).map((row) => ({
        ...readTexts(row, fundTexts),
        ...readFigures(row, fundFigures),
      })),
    }
  )
}

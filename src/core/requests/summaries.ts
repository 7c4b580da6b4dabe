import { type Reply, record, requestData, requestRecord, text } from './requestData'

const path = (operation: string) => `/wd/MiravoHelperController/${operation}`

type SummaryFigure =
  | 'investAmount'
  | 'registUsers'
  | 'firstInvestUsersSpecific'
  | 'firstInvestUsersAll'
  | `stockAmount${'Public' | 'Simu'}`
  | `${'investAmount' | 'stockAmountPublic' | 'stockAmountSimu'}Add`

/** An advisor's week or month as the server writes it; amounts in yuan, "Add" the change since the period before. */
export type ManageSummaryRecord = {
  summary: Reply<SummaryFigure | 'startDate' | 'endDateStr'>
  /** The friends who invested most. */
  topThreeList: Reply<'userName' | 'investAmount'>[]
}

async function askSummary(operation: string, params?: Record<string, string>): Promise<ManageSummaryRecord | null> {
  type Sent = { [part in keyof ManageSummaryRecord]?: ManageSummaryRecord[part] | null }
  const record = await requestData<Sent>(path(operation), params)
  return record && { summary: record.summary ?? {}, topThreeList: record.topThreeList ?? [] }
}

export const requestSummary = () => askSummary('getPartnerWeekOrMonthSummary')
/** The Monday as "YYYY-MM-DD". */
export const requestWeekSummary = (weekStartDateStr: string) =>
  askSummary('getPartnerWeekSummary', { weekStartDateStr })
/** "YYYY-MM". */
export const requestMonthSummary = (monthDateStr: string) => askSummary('getPartnerMonthSummary', { monthDateStr })

const readStart = record({
  /** A day of the first week for which there is a summary. */
  beginWeekStr: text,
  beginMonthStr: text,
})
export const requestSummaryStart = async () => readStart(await requestRecord(path('getPartnerBeginWeekAndMonth')))

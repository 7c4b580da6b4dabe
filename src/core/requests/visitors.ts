/*
 * Requests an advisor's visitor figures: totals, the paged visitor list, one visitor's visits,
 * counts by kind of material and the trend over the day. Replies go through readers that fix the
 * field types. Where the servers' names don't suit the app, small mapping functions rename them,
 * while other records keep the upper-case names as sent. The two paged requests read one reply
 * twice, once for its rows and once for the fields beside them.
 */
import type { AccessRecord } from './customerDetail'
import { count, type Fields, figure, list, paged, record, requestData, requestRecord, text } from './requestData'

const readCounts = record({
  /** All visitors so far. */
  visitorCount: text,
  /** New ones of yesterday. */
  visitorCountYes: text,
  /** New ones of the last 7 days. */
  visitorCountWeek: text,
  /** New ones of the last 30 days. */
  visiortCountMonth: text,
})
export type VisitorCounts = ReturnType<typeof readCounts>

export const requestVisitorData = async () => readCounts(await requestRecord('/wd/shopMngClientInfo/queryVisitorData'))

const readVisitor = record({
  OPEN_ID: text,
  HEAD_PIC_URL: text,
  NICK_NAME: text,
  /** The latest visit. */
  VIEW_TIME: text,
  visitorTime: figure,
})
export type VisitorRecord = ReturnType<typeof readVisitor>

const readTotals = record({ TOTAL_COUNT: text, SEVEN_DAY_NEW_COUNT: text, YESTODAY_NEW_COUNT: text })
export type VisitorTotals = ReturnType<typeof readTotals>

type PageNumber = { PAGE_NO: string; PAGE_SIZE: string }

/**
 * The totals stand beside the rows in the same reply, so one request serves both readers. The
 * totals are spread last and would win over a paging field of the same name.
 */
export async function requestVisitorsList(params: PageNumber) {
  const data = await requestRecord<object>('/wd/visitor/visitorList', params)
  return { ...paged(readVisitor)(data), ...readTotals(data) }
}

const readHead = record({
  HEAD_PIC_URL: text,
  NICK_NAME: text,
  LOCATION: text,
  LATEST_VIEW_TIME: text,
  VISITOR_TIME: text,
})
export type VisitorHead = ReturnType<typeof readHead>

/**
 * Maps a visit to the `AccessRecord` that customer details use as well, so both kinds of visit
 * share one shape. Note that `title` comes from `NEWSPAPER_TITLE`.
 */
const toVisit = (row: Fields): AccessRecord => ({
  viewDate: text(row.VIEW_DATE),
  viewTime: text(row.VIEW_TIME),
  newspaperType: figure(row.NEWSPAPER_TYPE),
  newspaperId: text(row.NEWSPAPER_ID),
  title: text(row.NEWSPAPER_TITLE),
})

/** One visitor's visits, the latest first. */
export async function requestVisitorDetail(params: PageNumber & { OPEN_ID: string }) {
  // The visitor's own fields, such as name and location, come with every page of visits and are
  // merged into the result next to the rows.
  const data = await requestRecord<object>('/wd/visitor/visitorDetail', params)
  return { ...paged(toVisit)(data), ...readHead(data) }
}

/** Counts how often a kind of material was opened. */
const toTypeCount = (row: Fields) => ({
  /** One of `NewspaperType`. */
  type: Number(row.NEWSPAPER_TYPE),
  count: count(row.typeCount),
})
export type VisitTypeCount = ReturnType<typeof toTypeCount>

/**
 * The reply wraps its rows in an object. The reader unwraps it, and the request below returns the
 * bare array.
 */
const readTypeCounts = record({ list: list(toTypeCount) })
export const requestVisitInfoCount = async () =>
  readTypeCounts(await requestData('/wd/shopMngClientInfo/queryVisitInfoCount')).list

/** A part of the day, summed up over all days of the period. */
const toSlot = (row: Fields) => ({ from: text(row.MIN_TIME), to: text(row.MAX_TIME), count: count(row.TOTAL_NUM) })
export type VisitTrendSlot = ReturnType<typeof toSlot>
export type VisitTrends = { visits: VisitTrendSlot[]; shares: VisitTrendSlot[] }
export type TrendDays = '7' | '30'

const readTrends = record({ visitTotalNum: list(toSlot), shareTotalNum: list(toSlot) })

/**
 * Visits and shares arrive together and are read with the same slot mapping, then get shorter
 * names: `visitTotalNum` becomes `visits`, `shareTotalNum` becomes `shares`.
 */
export async function requestVisitorChartData(params: { DAYS: TrendDays }): Promise<VisitTrends> {
  const trends = readTrends(await requestData('/wd/WdCustomerVisit/queryVisitPerson', params))
  return { visits: trends.visitTotalNum, shares: trends.shareTotalNum }
}

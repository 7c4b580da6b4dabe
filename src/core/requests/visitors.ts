import { readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import type { AccessRecord } from './customerDetail'
import { type Page, type Reply, readTexts, requestData, requestRecord, type Texts, toPage } from './requestData'

const counts = ['visitorCount', 'visitorCountYes', 'visitorCountWeek', 'visiortCountMonth'] as const
/** Visitors so far, and the new ones of yesterday, of the last 7 and of the last 30 days. */
export type VisitorCounts = Texts<(typeof counts)[number]>

export const requestVisitorData = async (): Promise<VisitorCounts> =>
  readTexts(await requestRecord<Reply<keyof VisitorCounts>>('/wd/shopMngClientInfo/queryVisitorData'), counts)

const visitorTexts = ['OPEN_ID', 'HEAD_PIC_URL', 'NICK_NAME', 'VIEW_TIME'] as const
/** `VIEW_TIME` is that of the latest visit. */
export type VisitorRecord = Texts<(typeof visitorTexts)[number]> & { visitorTime: number | null }
type VisitorReply = Reply<keyof VisitorRecord>

const totals = ['TOTAL_COUNT', 'SEVEN_DAY_NEW_COUNT', 'YESTODAY_NEW_COUNT'] as const
export type VisitorTotals = Texts<(typeof totals)[number]>

type PageNumber = { PAGE_NO: string; PAGE_SIZE: string }

export async function requestVisitorsList(params: PageNumber): Promise<Page<VisitorRecord> & VisitorTotals> {
  const data = await requestRecord<PagedRows<VisitorReply> & Reply<keyof VisitorTotals>>(
    '/wd/visitor/visitorList',
    params,
  )
  const toVisitor = (row: VisitorReply) => ({
    ...readTexts(row, visitorTexts),
    visitorTime: readFigure(row.visitorTime),
  })
  return { ...toPage(data, toVisitor), ...readTexts(data, totals) }
}

const visitorHead = ['HEAD_PIC_URL', 'NICK_NAME', 'LOCATION', 'LATEST_VIEW_TIME', 'VISITOR_TIME'] as const
export type VisitorHead = Texts<(typeof visitorHead)[number]>
type VisitReply = Reply<'VIEW_DATE' | 'VIEW_TIME' | 'NEWSPAPER_TYPE' | 'NEWSPAPER_ID' | 'NEWSPAPER_TITLE'>

/** One visitor's visits, the latest first. */
export async function requestVisitorDetail(
  params: PageNumber & { OPEN_ID: string },
): Promise<Page<AccessRecord> & VisitorHead> {
  const data = await requestRecord<PagedRows<VisitReply> & Reply<keyof VisitorHead>>(
    '/wd/visitor/visitorDetail',
    params,
  )
  const toVisit = (row: VisitReply) => ({
    viewDate: String(row.VIEW_DATE ?? ''),
    viewTime: String(row.VIEW_TIME ?? ''),
    newspaperType: readFigure(row.NEWSPAPER_TYPE),
    newspaperId: String(row.NEWSPAPER_ID ?? ''),
    title: String(row.NEWSPAPER_TITLE ?? ''),
  })
  return { ...toPage(data, toVisit), ...readTexts(data, visitorHead) }
}

/** How often material of that kind was opened; `NewspaperType` names the kinds. */
export type VisitTypeCount = { type: number; count: number }

export async function requestVisitInfoCount(): Promise<VisitTypeCount[]> {
  type Row = Reply<'NEWSPAPER_TYPE' | 'typeCount'>
  const data = await requestData<{ list?: Row[] | null }>('/wd/shopMngClientInfo/queryVisitInfoCount')
  return (data?.list ?? []).map((row) => ({
    type: Number(row.NEWSPAPER_TYPE),
    count: readFigure(row.typeCount) ?? 0,
  }))
}

/** What fell into a part of the day, summed up over all days of the period. */
export type VisitTrendSlot = { from: string; to: string; count: number }
export type VisitTrends = { visits: VisitTrendSlot[]; shares: VisitTrendSlot[] }
export type TrendDays = '7' | '30'

export async function requestVisitorChartData(params: { DAYS: TrendDays }): Promise<VisitTrends> {
  type Row = Reply<'MIN_TIME' | 'MAX_TIME' | 'TOTAL_NUM'>
  type Trends = { visitTotalNum?: Row[] | null; shareTotalNum?: Row[] | null }
  const data = await requestData<Trends>('/wd/WdCustomerVisit/queryVisitPerson', params)
  const toSlot = (row: Row) => ({
    from: String(row.MIN_TIME ?? ''),
    to: String(row.MAX_TIME ?? ''),
    count: readFigure(row.TOTAL_NUM) ?? 0,
  })
  return { visits: (data?.visitTotalNum ?? []).map(toSlot), shares: (data?.shareTotalNum ?? []).map(toSlot) }
}

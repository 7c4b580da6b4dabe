import type { PagedRows } from '../query/queryClient'
import { type Page, requestData, showTime, toPage } from './requestData'

export type MorningPaperItem = { id: string; title: string; publishDate: string; newsType: string }
export type WeekPaperItem = { id: string; title: string; publishDate: string; pic: string }

type Id = string | number | null

export async function requestMorningPaperList(params: {
  page: string
  rows: string
  flag: string
}): Promise<Page<MorningPaperItem>> {
  type Reply = { MorningPaperID?: Id; NewsTitles?: string | null; MorningPaperDate?: Id; NewsType?: Id }
  return toPage(await requestData<PagedRows<Reply>>('/neritaLcs/getMorningPaperList', params), (row) => ({
    id: String(row.MorningPaperID ?? ''),
    title: row.NewsTitles ?? '',
    publishDate: showTime(row.MorningPaperDate, 'yyyy-MM-dd hh:mm'),
    newsType: String(row.NewsType ?? ''),
  }))
}

export async function requestWeekPaperList(params: { page: string; rows: string }): Promise<Page<WeekPaperItem>> {
  type Reply = { NEWSPAPER_WEEK_ID?: Id; NEWSPAPER_WEEK_TITLE?: string | null; PUB_DATE?: Id; BACK_PIC?: string | null }
  return toPage(await requestData<PagedRows<Reply>>('/wd/MorningPaper/weeklyNewspaperList', params), (row) => ({
    id: String(row.NEWSPAPER_WEEK_ID ?? ''),
    title: row.NEWSPAPER_WEEK_TITLE ?? '',
    publishDate: showTime(row.PUB_DATE, 'yyyy-MM-dd hh:mm:ss'),
    pic: row.BACK_PIC ?? '',
  }))
}

import type { Figure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import { type Page, requestData, showTime, toPage } from './requestData'

export type NoticeItem = {
  title: string
  subTitle: string
  thumbnail: string
  largeImg: string
  description: string
  clickNum: Figure
  /** "YYYY-MM-DD HH:mm". */
  publishDate: string
  newId: string
}

type NoticeReply = {
  title?: string | null
  sub_title?: string | null
  picture_small?: string | null
  picture_big?: string | null
  description?: string | null
  real_clicknum?: Figure
  pubdate?: string | number | null
  newid?: string | number | null
}

export async function requestNoticeList(params: {
  SUBCOLUMN_CODE: string
  page: string
  rows: string
}): Promise<Page<NoticeItem>> {
  return toPage(await requestData<PagedRows<NoticeReply>>('/wd/WdNotice/wdNoticePage', params), (row) => ({
    title: row.title ?? '',
    subTitle: row.sub_title ?? '',
    thumbnail: row.picture_small ?? '',
    largeImg: row.picture_big ?? '',
    description: row.description ?? '',
    clickNum: row.real_clicknum,
    publishDate: showTime(row.pubdate, 'yyyy-MM-dd hh:mm'),
    newId: String(row.newid ?? ''),
  }))
}

import type { Figure } from '@/platform/money'
import { ovlRequest } from '../http/client'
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

/** `pubData` is the time of publishing as the server writes it, `content` a piece of HTML. */
export type NoticeDetail = { title: string; pubData: string; content: string; description: string; keyword: string }

type DetailRow = { TITLE?: string; PUBDATE2?: string; CONTENT?: string; DESCRIPTION?: string; KEYWORD?: string }

/** Null for a notice that the server doesn't know. */
export async function requestNoticeDetail({ id }: { id: string }): Promise<NoticeDetail | null> {
  const { RETURN } = await ovlRequest<{ RETURN?: { rows?: DetailRow[] | null } | null }>({
    path: '/fundmobile/mobile/service',
    params: { ID: id, HTMLSTATUS: 2, SUBCOLUMNID: '', SERVERID: '1500003' },
  })
  const row = RETURN?.rows?.[0]
  if (!row) return null
  const { TITLE = '', PUBDATE2 = '', CONTENT = '', DESCRIPTION = '', KEYWORD = '' } = row
  return { title: TITLE, pubData: PUBDATE2, content: CONTENT, description: DESCRIPTION, keyword: KEYWORD }
}

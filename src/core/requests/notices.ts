import { ovlRequest } from '../http/client'
import { type Fields, optional, paged, requestData, showTime, text } from './requestData'

const toNotice = (row: Fields) => ({
  title: text(row.title),
  subTitle: text(row.sub_title),
  thumbnail: text(row.picture_small),
  largeImg: text(row.picture_big),
  description: text(row.description),
  clickNum: row.real_clicknum,
  publishDate: showTime(row.pubdate, 'yyyy-MM-dd hh:mm'),
  newId: text(row.newid),
})
export type NoticeItem = ReturnType<typeof toNotice>

export const requestNoticeList = async (params: { SUBCOLUMN_CODE: string; page: string; rows: string }) =>
  paged(toNotice)(await requestData('/wd/WdNotice/wdNoticePage', params))

const toDetail = (row: Fields) => ({
  title: text(row.TITLE),
  /** The time of publishing as the server writes it. */
  pubData: text(row.PUBDATE2),
  /** HTML. */
  content: text(row.CONTENT),
  description: text(row.DESCRIPTION),
  keyword: text(row.KEYWORD),
})

/** Null for a notice that the server doesn't know. */
export async function requestNoticeDetail({ id }: { id: string }) {
  const { RETURN } = await ovlRequest<{ RETURN?: { rows?: Fields[] | null } | null }>({
    path: '/fundmobile/mobile/service',
    params: { ID: id, HTMLSTATUS: 2, SUBCOLUMNID: '', SERVERID: '1500003' },
  })
  return optional(toDetail)(RETURN?.rows?.[0])
}

import { type Area, gateway, ok, page } from '../area'
import { companyNotices, type Notice } from '../data/notices'

const showRow = (notice: Notice) => ({
  newid: Number(notice.id),
  title: notice.title,
  sub_title: notice.summary,
  description: notice.summary,
  picture_small: notice.picture,
  picture_big: notice.picture,
  real_clicknum: notice.readers,
  pubdate: notice.time,
})

const showDetail = (notice: Notice) => ({
  TITLE: notice.title,
  PUBDATE2: notice.time.slice(0, 16),
  CONTENT: notice.content,
  DESCRIPTION: notice.summary,
  KEYWORD: notice.title.slice(0, 4),
})

export const area: Area = {
  rest: {
    '/wd/WdNotice/wdNoticePage': (call) => ok(page(call, companyNotices().map(showRow))),
  },
  service: {
    /** A notice with its text. An unknown id gets no rows. */
    1500003: ({ params }) => {
      const notice = companyNotices().find(({ id }) => id === params.ID)
      return gateway({ rows: notice ? [showDetail(notice)] : [] })
    },
  },
}

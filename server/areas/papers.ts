import { type Area, ok, page } from '../area'
import { day, moment } from '../data/days'
import { morningBrief, morningPapers, type Paper, weekPapers } from '../data/papers'

const showMorning = ({ id, title, daysAgo }: Paper) => ({
  MorningPaperID: id,
  NewsTitles: title,
  MorningPaperDate: moment(daysAgo, '08:00:00'),
  NewsType: '5',
})
const showNews = ({ id, title, daysAgo }: Paper) => ({
  articleId: id,
  content: `<p>${title}</p>`,
  pushDate: moment(daysAgo, '08:00:00'),
})

/** The company's daily and weekly papers. */
export const area: Area = {
  rest: {
    '/neritaLcs/getMorningPaperList': (call) => ok(page(call, morningPapers().map(showMorning))),
    '/wd/MorningPaper/weeklyNewspaperList': (call) =>
      ok(
        page(
          call,
          weekPapers().map(({ id, title, daysAgo, picture }) => ({
            NEWSPAPER_WEEK_ID: id,
            NEWSPAPER_WEEK_TITLE: title,
            PUB_DATE: moment(daysAgo, '17:30:00'),
            BACK_PIC: picture,
          })),
        ),
      ),
    '/clsNews/listNews': (call) => ok(page(call, morningPapers().map(showNews))),
    '/clsNews/getNewsDetail': () => {
      const [newest] = morningPapers()
      const push_date = day(newest?.daysAgo ?? 0)
      return ok({ morningPaperDetail: { id: newest?.id, brief: morningBrief(), push_date } })
    },
    '/clsNews/getNewestNews': () => ok(morningPapers().slice(0, 1).map(showNews)[0]),
    '/financialNews/getLatestNews': () => ok(morningPapers().slice(0, 1).map(showNews)[0]),
  },
}

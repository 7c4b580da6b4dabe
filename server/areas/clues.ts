/*
 * Reports who opened what an advisor shared: totals, a paged list of clues, and the details of one
 * clue. The detail routes are all built by one factory, which finds the clue among those of the
 * calling advisor and hands it to showDetail, where the visits are grouped by viewer. The counts
 * and latest times rest on the visits of a clue, which the code reads as newest first.
 */
import { type Area, type Call, ok, page, refuse } from '../area'
import { type Clue, cluesOf, findClue } from '../data/clues'
import { day } from '../data/days'
import { educationPlans } from '../data/educationPlans'
import { pensionPlans } from '../data/pensionPlans'
import { avatar } from '../data/pictures'
import { dice } from '../data/random'

const MOST_VIEWERS = 200
const places = ['青禾市', '临江市', '云岭市', '远山市', '']

function showViewers({ visits, type }: Clue) {
  const viewers = new Map<string, typeof visits>()
  // Collects the visits of each friend. A Map keeps the order of insertion, so viewers stay in the
  // order in which they first appear among the visits.
  for (const visit of visits) viewers.set(visit.friend.id, [...(viewers.get(visit.friend.id) ?? []), visit])
  const list = [...viewers.values()].slice(0, MOST_VIEWERS).map((seen) => {
    // A group is created together with its first visit, so it is never empty. The first entry
    // serves as the latest view and the last one as the earliest.
    const { friend, time } = seen[0]!
    // The seed names only the friend, so the clue has no part in it.
    const chance = dice(`viewer ${friend.id}`)
    return {
      NICK_NAME: friend.name,
      HEAD_PIC_URL: avatar(friend.name),
      LOCATION: chance.pick(places),
      REC_VIEW_DATE: `${time}:00`,
      SHARE_TIME: `${seen.at(-1)!.time.slice(0, 10)} 08:30:00`,
      VIEW_FROM: chance.happens(0.9) ? 1 : 2,
      VIEW_TIME: seen.length,
      VIEW_DURATION: type === 16 ? `${chance.int(3, 58)}分钟` : undefined,
    }
  })
  // The count covers all viewers although the list is capped: 250 viewers give 250 here and 200
  // rows.
  return { VIEW_PERSON_NUM: viewers.size, VIEW_LIST: list }
}

function showDetail(clue: Clue) {
  const { type, id, title, planId, publishedOn, shares, visits } = clue
  // The plan may be missing from both collections; both of its flags then become '0'.
  const plan = educationPlans.find(planId) ?? pensionPlans.find(planId)
  const titles = { TITLE: title, NEWSPAPER_TITLE: title, NEWSPAPER_DAY_TITLE: title, LIVE_NAME: title }
  // Spreading false or an empty planId adds nothing, so the link and the plan fields appear only
  // where they apply.
  return ok({
    ...{ ...titles, VIEW_TIME: visits.length, SHARE_TIME: shares, ...showViewers(clue) },
    ...{ PUB_DATE: publishedOn, INSERT_TIME: publishedOn },
    ...(type === 3 && { WECHAT_URL: `https://articles.example/s/${id}` }),
    ...(planId && { PLAN_ID: planId, planStatus: plan?.isMade ? '1' : '0', isDelete: plan?.isDeleted ? '1' : '0' }),
    ...{ NEWSPAPER_ID: id, id },
  })
}

/** The details of one kind of content. Each kind has another name for the id. */
const detail =
  (kind: number | string, idName: string) =>
  ({ advisor, params }: Call) => {
    // A type in the call wins over the kind of the route. The routes with an empty kind depend on
    // the call to name it.
    const type = params.NEWSPAPER_TYPE ?? params.newspaperType ?? kind
    // The personal card has no id of its own in the call, so the advisor's id stands in.
    const id = idName ? (params[idName] ?? '') : advisor.id
    return showDetail(findClue(advisor, { type, id, planId: params.PLAN_ID }) ?? refuse('线索不存在'))
  }

/** The friends who have opened something that an advisor shared. */
export const area: Area = {
  rest: {
    '/wd/dynamic/queryClueTotal': ({ advisor }) => {
      const clues = cluesOf(advisor)
      const weekStart = day(7)
      const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
      // Compares texts, which works because they begin with the date. A visit on the boundary day
      // itself counts too, since its time makes the text longer than the bare date.
      const isRecent = ({ time }: Clue['visits'][number]) => time > weekStart
      return ok({
        shareOfWeekNum: sum(clues.filter(({ publishedOn }) => publishedOn > weekStart).map(({ shares }) => shares)),
        shareOfTotalNum: sum(clues.map(({ shares }) => shares)),
        viewOfWeekNum: sum(clues.map(({ visits }) => visits.filter(isRecent).length)),
        ViewOfTotalNum: sum(clues.map(({ visits }) => visits.length)),
      })
    },
    '/wd/dynamic/clueList': (call) => {
      const { total, rows } = page(call, cluesOf(call.advisor))
      // Without visits the latest view time is undefined, and JSON leaves the field out.
      return ok({
        total,
        rows: rows.map(({ type, id, title, planId, label, shares, visits }) => ({
          NEWSPAPER_ID: id,
          NEWSPAPER_TYPE: type,
          NEWSPAPER_TITLE: title,
          SHARE_TIME: shares,
          VIEW_TIME: visits.length,
          REC_VIEW_TIME: visits[0] && `${visits[0].time}:00`,
          PLAN_ID: planId,
          classify: label,
        })),
      })
    },
    '/wd/dynamic/newspaperDetail': detail(1, 'NEWSPAPER_DAY_ID'),
    '/wd/dynamic/weekNewspaperDetail': detail(2, 'NEWSPAPER_WEEK_ID'),
    '/wd/article/clueDetail': detail(3, 'article_id'),
    '/wd/dynamic/personalCardDetail': detail(4, ''),
    '/wd/dynamic/neritaLcsNewspaper': detail(5, 'NEWSPAPER_DAY_ID'),
    '/wd/dynamic/neritaLcsNewspaperDetail': detail(6, 'NEWSPAPER_DAY_ID'),
    '/wd/dynamic/getClueDetailList': detail('', 'NEWSPAPER_ID'),
    '/wd/dynamic/queryVideoOrArticleDetail': detail('', 'newspaperId'),
    '/wd/dynamic/queryLiveViewDetail': detail('', 'newspaperId'),
  },
}

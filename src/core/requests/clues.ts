import { useQuery } from '@tanstack/react-query'
import type { FormParams } from '../http/formBody'
import { QueryKeys } from '../query/queryKeys'
import { materials } from './materials'
import {
  type Fields,
  figure,
  flag,
  list,
  paged,
  record,
  requestData,
  requestRecord,
  showTime,
  text,
} from './requestData'

const readTotals = record({
  shareOfWeekNum: figure,
  shareOfTotalNum: figure,
  viewOfWeekNum: figure,
  ViewOfTotalNum: figure,
})
export type ClueTotals = ReturnType<typeof readTotals>

export const requestClueTotal = async () => readTotals(await requestRecord('/wd/dynamic/queryClueTotal'))

export const useQueryClueTotal = () => useQuery({ queryKey: [QueryKeys.ClueTotal], queryFn: requestClueTotal })

/** One thing that the advisor shared. */
const toClue = (row: Fields) => ({
  id: text(row.NEWSPAPER_ID),
  type: Number(row.NEWSPAPER_TYPE),
  title: text(row.NEWSPAPER_TITLE),
  viewDate: showTime(row.REC_VIEW_TIME, 'yyyy-MM-dd hh:mm'),
  /** For plans alone. */
  planId: text(row.PLAN_ID),
  /** A label for it. */
  classify: text(row.classify),
  shareTimes: figure(row.SHARE_TIME),
  viewTimes: figure(row.VIEW_TIME),
})
export type ClueRecord = ReturnType<typeof toClue>

export const requestClueList = async ({ page, rows }: { page: string; rows: string }) =>
  paged(toClue)(await requestData('/wd/dynamic/clueList', { PAGE_NO: page, PAGE_SIZE: rows }))

const toViewer = (row: Fields) => ({
  nickName: text(row.NICK_NAME),
  headPicUrl: text(row.HEAD_PIC_URL).replace('http://', 'https://'),
  location: text(row.LOCATION),
  recViewDate: showTime(row.REC_VIEW_DATE, 'MM-dd hh:mm'),
  shareDate: showTime(row.SHARE_TIME, 'yyyy-MM-dd hh:mm'),
  viewDuration: text(row.VIEW_DURATION),
  viewTimes: figure(row.VIEW_TIME),
  isFromWeChat: row.VIEW_FROM === 1,
})
export type ClueViewer = ReturnType<typeof toViewer>

export type ClueId = Pick<ClueRecord, 'id' | 'type' | 'planId'>
type Source = {
  path: string
  params: (clue: ClueId) => FormParams
  /** The member with its title; without one, it has the name of its kind. */
  title?: string
  /** The member with the day it was published, unless that is `PUB_DATE`. */
  day?: string
}

const byDay = ({ id }: ClueId) => ({ NEWSPAPER_DAY_ID: id })
const byDayAndType = ({ id, type }: ClueId) => ({ NEWSPAPER_DAY_ID: id, NEWSPAPER_TYPE: String(type) })
const byMaterial = ({ id, type }: ClueId) => ({ newspaperId: id, newspaperType: String(type) })
const partnerPaper = { path: '/wd/dynamic/neritaLcsNewspaper', title: 'NEWSPAPER_DAY_TITLE' } as const
const material = { path: '/wd/dynamic/queryVideoOrArticleDetail', params: byMaterial }
const plan: Source = {
  path: '/wd/dynamic/getClueDetailList',
  params: ({ id, type, planId }) => ({ NEWSPAPER_ID: id, NEWSPAPER_TYPE: String(type), PLAN_ID: planId }),
  title: 'NEWSPAPER_TITLE',
}

/** Each kind of content is asked for in its own way. */
const sources: Record<number, Source> = {
  1: { path: '/wd/dynamic/newspaperDetail', params: byDay },
  2: { path: '/wd/dynamic/weekNewspaperDetail', params: ({ id }) => ({ NEWSPAPER_WEEK_ID: id }) },
  3: {
    path: '/wd/article/clueDetail',
    params: ({ id }) => ({ article_id: id }),
    title: 'TITLE',
    day: 'INSERT_TIME',
  },
  4: { path: '/wd/dynamic/personalCardDetail', params: () => ({}), day: 'INSERT_TIME' },
  5: { ...partnerPaper, params: byDay },
  6: { ...partnerPaper, path: '/wd/dynamic/neritaLcsNewspaperDetail', params: byDay },
  ...{ 7: plan, 8: plan, 9: plan, 10: plan, 11: plan },
  12: { ...partnerPaper, params: byDayAndType },
  13: { ...partnerPaper, params: byDayAndType },
  14: material,
  15: material,
  16: { path: '/wd/dynamic/queryLiveViewDetail', params: byMaterial, title: 'LIVE_NAME' },
}

export async function requestClueDetail(clue: ClueId) {
  const source = sources[clue.type]
  if (!source) throw new Error('暂不支持查看此类线索')
  const reply = await requestRecord<Fields & { VIEW_LIST?: unknown[] | null }>(source.path, source.params(clue))
  const { title, day = 'PUB_DATE' } = source
  return {
    /** Opens the content. */
    id: text(reply.id),
    title: String((title && reply[title]) || (materials[clue.type]?.name ?? '')),
    publishDate: showTime(reply[day], 'yyyy-MM-dd'),
    /** For shared articles. */
    wechatUrl: text(reply.WECHAT_URL),
    /** This and the next three belong to plans. */
    planId: text(reply.PLAN_ID),
    customerId: text(reply.NEWSPAPER_ID),
    isPlanMade: flag(reply.planStatus),
    isDeleted: flag(reply.isDelete),
    shareTimes: figure(reply.SHARE_TIME),
    viewTimes: figure(reply.VIEW_TIME),
    viewPeopleNum: figure(reply.VIEW_PERSON_NUM),
    rows: list(toViewer)(reply.VIEW_LIST),
  }
}
export type ClueDetail = Awaited<ReturnType<typeof requestClueDetail>>

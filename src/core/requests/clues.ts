import { useQuery } from '@tanstack/react-query'
import type { FormParams } from '../http/formBody'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { materials } from './materials'
import {
  type Figures,
  type Page,
  type Reply,
  readFigures,
  readTexts,
  requestData,
  requestRecord,
  showTime,
  type Texts,
  toPage,
} from './requestData'

const totals = ['shareOfWeekNum', 'shareOfTotalNum', 'viewOfWeekNum', 'ViewOfTotalNum'] as const
export type ClueTotals = Figures<(typeof totals)[number]>

export async function requestClueTotal(): Promise<ClueTotals> {
  return readFigures(await requestRecord<Reply<keyof ClueTotals>>('/wd/dynamic/queryClueTotal'), totals)
}

export const useQueryClueTotal = () => useQuery({ queryKey: [QueryKeys.ClueTotal], queryFn: requestClueTotal })

/** One thing that was passed on. `classify` is a label for it; `planId` belongs to plans alone. */
export type ClueRecord = Texts<'id' | 'title' | 'viewDate' | 'planId' | 'classify'> &
  Figures<'shareTimes' | 'viewTimes'> & { type: number }

type ClueReply = Reply<
  | 'NEWSPAPER_ID'
  | 'NEWSPAPER_TYPE'
  | 'NEWSPAPER_TITLE'
  | 'SHARE_TIME'
  | 'VIEW_TIME'
  | 'REC_VIEW_TIME'
  | 'PLAN_ID'
  | 'classify'
>

export async function requestClueList({ page, rows }: { page: string; rows: string }): Promise<Page<ClueRecord>> {
  const params = { PAGE_NO: page, PAGE_SIZE: rows }
  return toPage(await requestData<PagedRows<ClueReply>>('/wd/dynamic/clueList', params), (row) => ({
    id: String(row.NEWSPAPER_ID ?? ''),
    type: Number(row.NEWSPAPER_TYPE),
    title: String(row.NEWSPAPER_TITLE ?? ''),
    viewDate: showTime(row.REC_VIEW_TIME, 'yyyy-MM-dd hh:mm'),
    planId: String(row.PLAN_ID ?? ''),
    classify: String(row.classify ?? ''),
    ...readCounts(row),
  }))
}

const readCounts = (row: Reply<'SHARE_TIME' | 'VIEW_TIME'>) => {
  const { SHARE_TIME: shareTimes, VIEW_TIME: viewTimes } = readFigures(row, ['SHARE_TIME', 'VIEW_TIME'])
  return { shareTimes, viewTimes }
}

export type ClueViewer = Texts<
  'nickName' | 'headPicUrl' | 'location' | 'recViewDate' | 'shareDate' | 'viewDuration'
> & {
  viewTimes: number | null
  isFromWeChat: boolean
}

/** `id` is what to open, `customerId` and the plan's members belong to plans, `wechatUrl` to shared articles. */
export type ClueDetail = Texts<'id' | 'title' | 'publishDate' | 'wechatUrl' | 'planId' | 'customerId'> &
  Figures<'shareTimes' | 'viewTimes' | 'viewPeopleNum'> & {
    isPlanMade: boolean
    isDeleted: boolean
    rows: ClueViewer[]
  }

type ViewerReply = Reply<
  | 'NICK_NAME'
  | 'HEAD_PIC_URL'
  | 'LOCATION'
  | 'REC_VIEW_DATE'
  | 'SHARE_TIME'
  | 'VIEW_FROM'
  | 'VIEW_TIME'
  | 'VIEW_DURATION'
>
const titles = ['TITLE', 'NEWSPAPER_TITLE', 'NEWSPAPER_DAY_TITLE', 'LIVE_NAME'] as const
type DetailReply = Reply<
  | (typeof titles)[number]
  | 'SHARE_TIME'
  | 'VIEW_TIME'
  | 'VIEW_PERSON_NUM'
  | 'PUB_DATE'
  | 'INSERT_TIME'
  | 'WECHAT_URL'
  | 'PLAN_ID'
  | 'NEWSPAPER_ID'
  | 'planStatus'
  | 'isDelete'
  | 'id'
> & { VIEW_LIST?: ViewerReply[] | null }

export type ClueId = Pick<ClueRecord, 'id' | 'type' | 'planId'>
type Source = {
  path: string
  params: (clue: ClueId) => FormParams
  /** Which member has its title, unless all of its kind are called the same. */
  title?: (typeof titles)[number]
  /** Which member has the day it was published. */
  day?: 'INSERT_TIME'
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

export async function requestClueDetail(clue: ClueId): Promise<ClueDetail> {
  const source = sources[clue.type]
  if (!source) throw new Error('暂不支持查看此类线索')
  const reply = await requestRecord<DetailReply>(source.path, source.params(clue))
  const { title, day = 'PUB_DATE' } = source
  return {
    ...readTexts(reply, ['id']),
    title: String((title && reply[title]) || (materials[clue.type]?.name ?? '')),
    publishDate: showTime(reply[day], 'yyyy-MM-dd'),
    wechatUrl: String(reply.WECHAT_URL ?? ''),
    planId: String(reply.PLAN_ID ?? ''),
    customerId: String(reply.NEWSPAPER_ID ?? ''),
    ...readCounts(reply),
    viewPeopleNum: readFigures(reply, ['VIEW_PERSON_NUM']).VIEW_PERSON_NUM,
    isPlanMade: String(reply.planStatus) === '1',
    isDeleted: String(reply.isDelete) === '1',
    rows: (reply.VIEW_LIST ?? []).map(toViewer),
  }
}

const toViewer = (row: ViewerReply): ClueViewer => ({
  nickName: String(row.NICK_NAME ?? ''),
  headPicUrl: String(row.HEAD_PIC_URL ?? '').replace('http://', 'https://'),
  location: String(row.LOCATION ?? ''),
  recViewDate: showTime(row.REC_VIEW_DATE, 'MM-dd hh:mm'),
  shareDate: showTime(row.SHARE_TIME, 'yyyy-MM-dd hh:mm'),
  viewDuration: String(row.VIEW_DURATION ?? ''),
  viewTimes: readFigures(row, ['VIEW_TIME']).VIEW_TIME,
  isFromWeChat: row.VIEW_FROM === 1,
})

import { useQuery } from '@tanstack/react-query'
import { readFigure } from '@/platform/money'
import { QueryKeys } from '../query/queryKeys'
import { type PosterPage, type PosterReply, toPoster } from './posters'
import { type Figures, type Reply, readTexts, requestData, requestRecord, type Texts } from './requestData'

const posterTexts = ['posterId', 'tagId', 'backimgUrl'] as const
const videoTexts = ['videoId', 'videoTitle', 'videoImg', 'videoVerbalTrick'] as const
const articleTexts = ['articleId', 'articleTitle', 'articleBrief', 'img', 'articleVerbalTrick'] as const

/** The material that the company picked for the day; "VerbalTrick" is what to write beside it. */
export type DailyRecommendationReply = {
  /** `brief` has the headlines, each beginning with "①", "②" or "③"; `ctime` is in seconds since 1970. */
  morningPaperDetail: (Texts<'id' | 'brief' | 'articleVerbalTrick'> & Figures<'ctime'>) | null
  /** The tag may have more posters than the list. */
  hotspotPosterDetailPageMap: { hotspotPosterDetail: Texts<(typeof posterTexts)[number]>[]; total: number }
  hotspotVideoDetail: Texts<(typeof videoTexts)[number]>[]
  hotspotArticleDetail: (Texts<(typeof articleTexts)[number]> & { articleShareNum: number })[]
}

type Sent = {
  morningPaperDetail?: Reply<'id' | 'brief' | 'articleVerbalTrick' | 'ctime'> | null
  hotspotPosterDetailPageMap?:
    | (Reply<'total'> & { hotspotPosterDetail?: Reply<(typeof posterTexts)[number]>[] | null })
    | null
  hotspotVideoDetail?: Reply<(typeof videoTexts)[number]>[] | null
  hotspotArticleDetail?: Reply<(typeof articleTexts)[number] | 'articleShareNum'>[] | null
}

export async function requestDailyRecommendation(): Promise<DailyRecommendationReply> {
  const sent = await requestData<Sent>('/wd/materialLibraryController/queryDailyRecommendation')
  const { morningPaperDetail: paper, hotspotPosterDetailPageMap: posters } = sent ?? {}
  return {
    morningPaperDetail: paper
      ? { ...readTexts(paper, ['id', 'brief', 'articleVerbalTrick']), ctime: readFigure(paper.ctime) }
      : null,
    hotspotPosterDetailPageMap: {
      hotspotPosterDetail: (posters?.hotspotPosterDetail ?? []).map((row) => readTexts(row, posterTexts)),
      total: readFigure(posters?.total) ?? 0,
    },
    hotspotVideoDetail: (sent?.hotspotVideoDetail ?? []).map((row) => readTexts(row, videoTexts)),
    hotspotArticleDetail: (sent?.hotspotArticleDetail ?? []).map((row) => ({
      ...readTexts(row, articleTexts),
      articleShareNum: readFigure(row.articleShareNum) ?? 0,
    })),
  }
}

export const useQueryDailyRecommendation = () =>
  useQuery({ queryKey: [QueryKeys.DailyRecommendation], queryFn: requestDailyRecommendation })

export const requestDailyPostDateil = async (params: PosterPage) =>
  toPoster(await requestRecord<Reply<keyof PosterReply>>('/wd/haibao/newMakePosterForMRTJ', params))

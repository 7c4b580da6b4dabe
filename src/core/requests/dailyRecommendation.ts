import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { QueryKeys } from '../query/queryKeys'
import type { PosterPage, PosterReply } from './posters'
import { requestData } from './requestData'

/** The material that the company picked for the day. */
export type DailyRecommendation = {
  morningPaperDetail?: {
    id: string | number
    /** The headlines; the points begin with "①", "②" and "③". */
    brief?: string | null
    /** In seconds since 1970. */
    ctime?: Figure
    articleVerbalTrick?: string | null
  } | null
  hotspotPosterDetailPageMap?: {
    hotspotPosterDetail?: { posterId: string | number; tagId: string | number; backimgUrl?: string | null }[] | null
    /** May exceed the list. */
    total?: Figure
  } | null
  hotspotVideoDetail?:
    | { videoId: string | number; videoTitle?: string; videoImg?: string; videoVerbalTrick?: string | null }[]
    | null
  hotspotArticleDetail?:
    | {
        articleId: string | number
        articleTitle?: string
        articleBrief?: string | null
        img?: string | null
        articleShareNum?: Figure
        articleVerbalTrick?: string | null
      }[]
    | null
}

export const requestDailyRecommendation = () =>
  requestData<DailyRecommendation>('/wd/materialLibraryController/queryDailyRecommendation')

export const useQueryDailyRecommendation = () =>
  useQuery({ queryKey: [QueryKeys.DailyRecommendation], queryFn: requestDailyRecommendation })

export const requestDailyPostDateil = (params: PosterPage) =>
  requestData<PosterReply>('/wd/haibao/newMakePosterForMRTJ', params)

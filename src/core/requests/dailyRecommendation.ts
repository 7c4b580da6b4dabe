import { useQuery } from '@tanstack/react-query'
import { useToday } from '@/platform/useNow'
import { QueryKeys } from '../query/queryKeys'
import { type PosterPage, toPoster } from './posters'
import { count, figure, list, optional, record, requestData, requestRecord, text } from './requestData'

/** The material that the company picked for the day; "VerbalTrick" is a text to write beside it. */
const readRecommendation = record({
  morningPaperDetail: optional(
    record({
      id: text,
      /** The headlines, each beginning with "①", "②" or "③". */
      brief: text,
      articleVerbalTrick: text,
      /** In seconds since 1970. */
      ctime: figure,
    }),
  ),
  hotspotPosterDetailPageMap: record({
    hotspotPosterDetail: list(record({ posterId: text, tagId: text, backimgUrl: text })),
    /** The tag may have more posters than the list. */
    total: count,
  }),
  hotspotVideoDetail: list(record({ videoId: text, videoTitle: text, videoImg: text, videoVerbalTrick: text })),
  hotspotArticleDetail: list(
    record({
      articleId: text,
      articleTitle: text,
      articleBrief: text,
      img: text,
      articleVerbalTrick: text,
      articleShareNum: count,
    }),
  ),
})
export type DailyRecommendationReply = ReturnType<typeof readRecommendation>

export const requestDailyRecommendation = async () =>
  readRecommendation(await requestData('/wd/materialLibraryController/queryDailyRecommendation'))

export const useQueryDailyRecommendation = () =>
  useQuery({ queryKey: [QueryKeys.DailyRecommendation, useToday()], queryFn: requestDailyRecommendation })

export const requestDailyPostDateil = async (params: PosterPage) =>
  toPoster(await requestRecord('/wd/haibao/newMakePosterForMRTJ', params))

import { useInfiniteQuery, useQuery } from '@tanstack/react-query'
import { getInfiniteQueryNextPage } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { count, paged, record, requestData, requestRecord, text } from './requestData'

/** An article for friends. */
const readArticle = record({
  articleId: text,
  articleTitle: text,
  articleTimeDay: text,
  /** The article's day. */
  articleCtime: text,
  /** HTML. */
  articleBrief: text,
  /** A text to write beside it. */
  articleVerbalTrick: text,
  /** HTML. */
  content: text,
  img: text,
  /** Categories with commas between them; topics likewise. */
  categoryName: text,
  topicName: text,
  articleShareNum: count,
})
export type AcquisitionArticle = ReturnType<typeof readArticle>

export const requestArticleList = async (params: { pageNo: string; pageSize: string }) =>
  paged(readArticle)(await requestData('/wd/materialLibraryController/queryArticleList', params))

export const useQueryArticleList = () =>
  useInfiniteQuery({
    queryKey: [QueryKeys.ArticleList],
    queryFn: ({ pageParam }) => requestArticleList({ pageNo: pageParam, pageSize: '20' }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
  })

export const requestArticleDetail = async (params: { articleId: string }) =>
  readArticle(await requestRecord('/wd/materialLibraryController/queryArticleDetails', params))

export const useQueryArticleDetail = (params: { articleId: string }) =>
  useQuery({ queryKey: [QueryKeys.ArticleDetail, params], queryFn: () => requestArticleDetail(params) })

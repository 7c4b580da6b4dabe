import { useInfiniteQuery, useQuery } from '@tanstack/react-query'
import { readFigure } from '@/platform/money'
import { getInfiniteQueryNextPage, type PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type Page, type Reply, readTexts, requestData, requestRecord, type Texts, toPage } from './requestData'

const articleTexts = [
  'articleId',
  'articleTitle',
  'articleTimeDay',
  'articleCtime',
  'articleBrief',
  'articleVerbalTrick',
  'content',
  'img',
  'categoryName',
  'topicName',
] as const
/**
 * An article for friends. `content` and `articleBrief` are HTML, `articleVerbalTrick` is what to write beside it,
 * `articleCtime` its day, and categories and topics stand with commas between them.
 */
export type AcquisitionArticle = Texts<(typeof articleTexts)[number]> & { articleShareNum: number }
type ArticleReply = Reply<keyof AcquisitionArticle>

const toArticle = (sent: ArticleReply): AcquisitionArticle => ({
  ...readTexts(sent, articleTexts),
  articleShareNum: readFigure(sent.articleShareNum) ?? 0,
})

export async function requestArticleList(params: {
  pageNo: string
  pageSize: string
}): Promise<Page<AcquisitionArticle>> {
  return toPage(
    await requestData<PagedRows<ArticleReply>>('/wd/materialLibraryController/queryArticleList', params),
    toArticle,
  )
}

export const useQueryArticleList = () =>
  useInfiniteQuery({
    queryKey: [QueryKeys.ArticleList],
    queryFn: ({ pageParam }) => requestArticleList({ pageNo: pageParam, pageSize: '20' }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
  })

export async function requestArticleDetail(params: { articleId: string }): Promise<AcquisitionArticle> {
  return toArticle(await requestRecord<ArticleReply>('/wd/materialLibraryController/queryArticleDetails', params))
}

export const useQueryArticleDetail = (params: { articleId: string }) =>
  useQuery({ queryKey: [QueryKeys.ArticleDetail, params], queryFn: () => requestArticleDetail(params) })

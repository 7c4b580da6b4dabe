import type { Figure } from '@/platform/money'
import { request } from '../http/fetchClient'
import type { ReturnEnvelope } from '../http/serverReply'
import type { PagedRows } from '../query/queryClient'
import { requestData, toPage } from './requestData'

export type WikiArticle = {
  articleId: string | number
  articleTitle: string
  /** HTML; rows of a list come without. */
  content?: string | null
  pubdate?: string | null
  picture_small?: string | null
  author?: string | null
  /** 1 stands at the top of its category. */
  commend?: number | null
}
export type WikiTopArticle = { categoryTitle: string; articleTitle: string; articleId: string | number }
export type WikiCategory = { categoryId: string | number; categoryTitle: string; articleCount?: Figure }
export type WikiBannerItem = { LINK?: string | null; FILEPATH?: string | null; CDNFilePath?: string | null }

export async function requestWikiCategoryList() {
  type Reply = { topCategoryList?: WikiTopArticle[] | null; categoryList?: WikiCategory[] | null }
  const data = await requestData<Reply>('/prifund/article/articleCategory')
  return { topCategoryList: data?.topCategoryList ?? [], categoryList: data?.categoryList ?? [] }
}

export async function requestWikiArticleList(categoryId: string, pageNum: string, pageSize: string) {
  const params = { categoryId, pageNum, pageSize }
  return toPage(await requestData<PagedRows<WikiArticle>>('/prifund/article/articleList', params), (article) => article)
}

export const requestWikiArticleDetail = (articleId: string) =>
  requestData<{ content?: string | null }>('/prifund/article/articleDetail', { articleId })

export const requestWikiRecommendArticle = async () =>
  (await requestData<PagedRows<WikiArticle>>('/prifund/article/homePageArticle'))?.rows ?? []

export async function requestWikiBanner(): Promise<WikiBannerItem[]> {
  const { RETURN } = await request<{ RETURN?: ReturnEnvelope<unknown, WikiBannerItem> | null }>({
    path: '/fundmobile/mobile/fundService',
    params: { OPT: 'QUERY', PLATFORM: '3', COLUMNCODE: 'WikiBanner', SYSTEMID: '88888', SERVERID: 'CON0003' },
  })
  return RETURN?.rows ?? []
}

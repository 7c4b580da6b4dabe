import { type Figure, readFigure } from '@/platform/money'
import { request } from '../http/fetchClient'
import type { ReturnEnvelope } from '../http/serverReply'
import type { PagedRows } from '../query/queryClient'
import { type Reply, readTexts, requestData, type Texts, toPage } from './requestData'

const articleTexts = ['articleId', 'articleTitle', 'content', 'pubdate', 'picture_small', 'author'] as const
/** `content` is HTML and empty in lists; `commend` is the number 1 for what stands at the top of its category. */
export type WikiArticle = Texts<(typeof articleTexts)[number]> & { commend: Figure }
const toArticle = (row: Reply<keyof WikiArticle>): WikiArticle => ({
  ...readTexts(row, articleTexts),
  commend: row.commend,
})

const topTexts = ['categoryTitle', 'articleTitle', 'articleId'] as const
export type WikiTopArticle = Texts<(typeof topTexts)[number]>
export type WikiCategory = Texts<'categoryId' | 'categoryTitle'> & { articleCount: number }

export async function requestWikiCategoryList() {
  type Sent = {
    topCategoryList?: Reply<keyof WikiTopArticle>[] | null
    categoryList?: Reply<keyof WikiCategory>[] | null
  }
  const data = await requestData<Sent>('/prifund/article/articleCategory')
  return {
    topCategoryList: (data?.topCategoryList ?? []).map((row): WikiTopArticle => readTexts(row, topTexts)),
    categoryList: (data?.categoryList ?? []).map(
      (row): WikiCategory => ({
        ...readTexts(row, ['categoryId', 'categoryTitle']),
        articleCount: readFigure(row.articleCount) ?? 0,
      }),
    ),
  }
}

type Articles = PagedRows<Reply<keyof WikiArticle>>

export async function requestWikiArticleList(categoryId: string, pageNum: string, pageSize: string) {
  const params = { categoryId, pageNum, pageSize }
  return toPage(await requestData<Articles>('/prifund/article/articleList', params), toArticle)
}

export const requestWikiArticleDetail = async (articleId: string) =>
  readTexts((await requestData<Reply<'content'>>('/prifund/article/articleDetail', { articleId })) ?? {}, ['content'])

export const requestWikiRecommendArticle = async () =>
  toPage(await requestData<Articles>('/prifund/article/homePageArticle'), toArticle).rows

const bannerTexts = ['LINK', 'FILEPATH', 'CDNFilePath'] as const
export type WikiBannerItem = Texts<(typeof bannerTexts)[number]>

export async function requestWikiBanner(): Promise<WikiBannerItem[]> {
  const { RETURN } = await request<{ RETURN?: ReturnEnvelope<unknown, Reply<keyof WikiBannerItem>> | null }>({
    path: '/fundmobile/mobile/fundService',
    params: { OPT: 'QUERY', PLATFORM: '3', COLUMNCODE: 'WikiBanner', SYSTEMID: '88888', SERVERID: 'CON0003' },
  })
  return (RETURN?.rows ?? []).map((row) => readTexts(row, bannerTexts))
}

/*
 * Requests the wiki's categories, article lists, article texts and banners, and reads each reply
 * into typed records. The article requests go through `requestData`, while the banner calls
 * `request` itself and unpacks the reply's envelope. Lists and recommendations share one article
 * reader.
 */
import { request } from '../http/fetchClient'
import type { ReturnEnvelope } from '../http/serverReply'
import { asSent, count, list, paged, record, requestData, text } from './requestData'

const readArticle = record({
  articleId: text,
  articleTitle: text,
  /** HTML; empty in lists. */
  content: text,
  pubdate: text,
  picture_small: text,
  author: text,
  /** The number 1 puts the article at the top of its category. */
  commend: asSent,
})
export type WikiArticle = ReturnType<typeof readArticle>

const readTopArticle = record({ categoryTitle: text, articleTitle: text, articleId: text })
export type WikiTopArticle = ReturnType<typeof readTopArticle>

const readCategory = record({ categoryId: text, categoryTitle: text, articleCount: count })
export type WikiCategory = ReturnType<typeof readCategory>

const readCategories = record({ topCategoryList: list(readTopArticle), categoryList: list(readCategory) })
export const requestWikiCategoryList = async () => readCategories(await requestData('/prifund/article/articleCategory'))

export const requestWikiArticleList = async (categoryId: string, pageNum: string, pageSize: string) =>
  paged(readArticle)(await requestData('/prifund/article/articleList', { categoryId, pageNum, pageSize }))

/**
 * Only the text is kept from the detail reply, so a caller that also shows title or author needs
 * them from a list row.
 */
const readContent = record({ content: text })
export const requestWikiArticleDetail = async (articleId: string) =>
  readContent(await requestData('/prifund/article/articleDetail', { articleId }))

/**
 * Read as a page like the article list, but only the rows are returned and the paging fields are
 * dropped.
 */
export const requestWikiRecommendArticle = async () =>
  paged(readArticle)(await requestData('/prifund/article/homePageArticle')).rows

const readBanner = record({ LINK: text, FILEPATH: text, CDNFilePath: text })
export type WikiBannerItem = ReturnType<typeof readBanner>

export async function requestWikiBanner() {
  const { RETURN } = await request<{ RETURN?: ReturnEnvelope | null }>({
    path: '/fundmobile/mobile/fundService',
    params: { OPT: 'QUERY', PLATFORM: '3', COLUMNCODE: 'WikiBanner', SYSTEMID: '88888', SERVERID: 'CON0003' },
  })
  // The rows sit inside `RETURN`, which may be missing or null; `list` is then given undefined.
  return list(readBanner)(RETURN?.rows)
}

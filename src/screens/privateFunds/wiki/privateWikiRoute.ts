import { pushTo } from '@/core/navigation'

export const PRIVATE_FUND_WIKI = 'PrivateFundWiki'
export const PRIVATE_FUND_WIKI_LIST = 'PrivateFundWikiList'
export const WIKI_DETAIL = 'WikiDetail'
export const pushToPrivateFundWikiScreen = pushTo(PRIVATE_FUND_WIKI)

export type PrivateFundWikiListParams = { title: string; categoryId: string }

export const pushToPrivateFundWikiListScreen = pushTo<PrivateFundWikiListParams>(PRIVATE_FUND_WIKI_LIST)

export type WikiDetailParams = {
  articleId: string
  title: string
  /** The text of the article, if the caller has loaded it already. */
  htmlContent?: string
}

export const pushToWikiDetailScreen = pushTo<WikiDetailParams>(WIKI_DETAIL)

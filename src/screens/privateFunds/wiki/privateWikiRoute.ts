import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRIVATE_FUND_WIKI = 'PrivateFundWiki'
export const PRIVATE_FUND_WIKI_LIST = 'PrivateFundWikiList'
export const WIKI_DETAIL = 'WikiDetail'

export function pushToPrivateFundWikiScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_FUND_WIKI)
}

export type PrivateFundWikiListParams = { title: string; categoryId: string }

export function pushToPrivateFundWikiListScreen(navigation: Navigation, params: PrivateFundWikiListParams) {
  pushToScreen(navigation, PRIVATE_FUND_WIKI_LIST, params)
}

export type WikiDetailParams = {
  articleId: string
  title: string
  /** The article, where the opener has it already. */
  htmlContent?: string
}

export function pushToWikiDetailScreen(navigation: Navigation, params: WikiDetailParams) {
  pushToScreen(navigation, WIKI_DETAIL, params)
}

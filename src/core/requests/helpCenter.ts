import { settings } from '@/platform/settings'
import type { PagedRows } from '../query/queryClient'
import type { HelpMenu, HotQuestion } from '../store/slices/helpCenterMenuAndHotList'
import { type Page, type Reply, readTexts, requestData, type Texts, toPage } from './requestData'

/** The columns into which the help is divided, ten at most. */
export async function requestLevelTwoMenuList(): Promise<HelpMenu[]> {
  const params = { SEARCH_TYPE: '2', KEY: settings.helpCenter.column, page: '1', rows: '10' }
  const data = await requestData<PagedRows<Reply<keyof HelpMenu>>>('/api/vedeziRovoziv/levelTwoList', params)
  return (data?.rows ?? []).map((row) => readTexts(row, ['SUB_COL_NAME', 'SUB_COL_CODE']))
}

/** Null when the server says nothing. */
export async function requestHotQuestionList(): Promise<HotQuestion[] | null> {
  const data = await requestData<PagedRows<Reply<keyof HotQuestion>>>('/wd/WdNotice/hotNewsList')
  return data && (data.rows ?? []).map((row) => readTexts(row, ['title', 'news_id']))
}

export type HelpQuestion = Texts<'NEWS_ID' | 'NEWS_TITLE'>
type LevelThreeParams = { key: string; searchType: string; page: string; rows: string }

/** The questions of one column. */
export async function requestLevelThreeMenuList(params: LevelThreeParams): Promise<Page<HelpQuestion>> {
  const { key, searchType, ...page } = params
  const found = await requestData<PagedRows<Reply<keyof HelpQuestion>>>('/api/vedeziRovoziv/levelThreeList', {
    KEY: key,
    SEARCH_TYPE: searchType,
    ...page,
  })
  return toPage(found, (row) => readTexts(row, ['NEWS_ID', 'NEWS_TITLE']))
}

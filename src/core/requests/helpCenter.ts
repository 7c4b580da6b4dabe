import { settings } from '@/platform/settings'
import { list, optional, paged, record, requestData, text } from './requestData'

const readMenus = record({ rows: list(record({ SUB_COL_NAME: text, SUB_COL_CODE: text })) })

/** The columns into which the help is divided, ten at most. */
export async function requestLevelTwoMenuList() {
  const params = { SEARCH_TYPE: '2', KEY: settings.helpCenter.column, page: '1', rows: '10' }
  return readMenus(await requestData('/api/vedeziRovoziv/levelTwoList', params)).rows
}

const readHotQuestions = record({ rows: list(record({ title: text, news_id: text })) })

/** Null when the server says nothing. */
export const requestHotQuestionList = async () =>
  optional(readHotQuestions)(await requestData('/wd/WdNotice/hotNewsList'))?.rows ?? null

const readQuestion = record({ NEWS_ID: text, NEWS_TITLE: text })
type LevelThreeParams = { key: string; searchType: string; page: string; rows: string }

/** The questions of one column. */
export const requestLevelThreeMenuList = async ({ key, searchType, ...page }: LevelThreeParams) =>
  paged(readQuestion)(
    await requestData('/api/vedeziRovoziv/levelThreeList', { KEY: key, SEARCH_TYPE: searchType, ...page }),
  )

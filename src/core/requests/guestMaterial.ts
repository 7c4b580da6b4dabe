import { useQuery } from '@tanstack/react-query'
import { useToday } from '@/platform/useNow'
import { QueryKeys } from '../query/queryKeys'
import { figure, optional, record, requestData, text } from './requestData'

/** The newest morning paper. */
const readPaper = record({
  id: text,
  /** Numbers its points with ①, ②, ③. */
  brief: text,
  push_date: text,
})
export type MorningPaperDetail = ReturnType<typeof readPaper>

export async function requestNewDetail() {
  const params = { articleId: '', serialnum: '' }
  const news = await requestData<{ morningPaperDetail?: object | null }>('/clsNews/getNewsDetail', params)
  return news && readPaper(news.morningPaperDetail)
}

export const useQueryNewDetail = () => useQuery({ queryKey: [QueryKeys.NewDetail], queryFn: requestNewDetail })

const readNumbers = record({
  /** Today's new articles. */
  articleNum: figure,
  /** All videos to share. */
  videoNum: figure,
})
export const requestArticleAndVideoNum = async () =>
  optional(readNumbers)(await requestData('/wd/materialLibraryController/queryArticleAndVideoNum'))

export const useQueryArticleAndVideoNum = () =>
  useQuery({ queryKey: [QueryKeys.ArticleAndVideoNum, useToday()], queryFn: requestArticleAndVideoNum })

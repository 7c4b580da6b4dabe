import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

const paperTexts = ['id', 'brief', 'push_date'] as const
/** The newest morning paper; `brief` numbers its points with ①, ②, ③. */
export type MorningPaperDetail = Texts<(typeof paperTexts)[number]>

export async function requestNewDetail(): Promise<MorningPaperDetail | null> {
  type News = { morningPaperDetail?: Reply<keyof MorningPaperDetail> | null }
  const news = await requestData<News>('/clsNews/getNewsDetail', { articleId: '', serialnum: '' })
  return news && readTexts(news.morningPaperDetail ?? {}, paperTexts)
}

export const useQueryNewDetail = () => useQuery({ queryKey: [QueryKeys.NewDetail], queryFn: requestNewDetail })

/** How many articles are new today, and how many videos there are to share. */
export async function requestArticleAndVideoNum() {
  const counts = await requestData<Reply<'articleNum' | 'videoNum'>>(
    '/wd/materialLibraryController/queryArticleAndVideoNum',
  )
  return counts && readFigures(counts, ['articleNum', 'videoNum'])
}

export const useQueryArticleAndVideoNum = () =>
  useQuery({ queryKey: [QueryKeys.ArticleAndVideoNum], queryFn: requestArticleAndVideoNum })

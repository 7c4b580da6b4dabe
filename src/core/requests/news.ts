import { type ListPage, requestKeptList } from '../cache/requestCache'
import { type Fields, paged, requestData, text } from './requestData'

const toPaper = (row: Fields) => ({
  id: text(row.articleId),
  title: text(row.content),
  date: text(row.pushDate),
  category: 'Tavric早报',
})
export type NewsPaper = ReturnType<typeof toPaper>

export const requestMorningNews = (page: ListPage<NewsPaper>) =>
  requestKeptList(
    {
      path: '/clsNews/listNews',
      params: { page: page.pageToLoad, rows: page.pageSize },
      formatOnSuccessParams: ({ data }: { data?: object | null }) => paged(toPaper)(data),
    },
    page,
  )

/** The news agency's flashes, and the advisor who sells most. */
export const requestClsNewsList = (params: { page: string; rows: string }) => requestData('/clsNews/listNews', params)
export const requestNewestPlannerPost = () => requestData('/clsNews/getNewestNews')
export const requestTopSales = () => requestData('/wd/topSales/getTopOne')

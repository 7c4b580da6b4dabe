import { type Fields, paged, requestData, showTime, text } from './requestData'

const toMorningPaper = (row: Fields) => ({
  id: text(row.MorningPaperID),
  title: text(row.NewsTitles),
  publishDate: showTime(row.MorningPaperDate, 'yyyy-MM-dd hh:mm'),
  newsType: text(row.NewsType),
})
export type MorningPaperItem = ReturnType<typeof toMorningPaper>

export const requestMorningPaperList = async (params: { page: string; rows: string; flag: string }) =>
  paged(toMorningPaper)(await requestData('/neritaLcs/getMorningPaperList', params))

const toWeekPaper = (row: Fields) => ({
  id: text(row.NEWSPAPER_WEEK_ID),
  title: text(row.NEWSPAPER_WEEK_TITLE),
  publishDate: showTime(row.PUB_DATE, 'yyyy-MM-dd hh:mm:ss'),
  pic: text(row.BACK_PIC),
})
export type WeekPaperItem = ReturnType<typeof toWeekPaper>

export const requestWeekPaperList = async (params: { page: string; rows: string }) =>
  paged(toWeekPaper)(await requestData('/wd/MorningPaper/weeklyNewspaperList', params))

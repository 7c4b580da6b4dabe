import { requestData } from './requestData'

/** The news agency's flashes, and the advisor who sells most. */
export const requestClsNewsList = (params: { page: string; rows: string }) => requestData('/clsNews/listNews', params)
export const requestNewestPlannerPost = () => requestData('/clsNews/getNewestNews')
export const requestTopSales = () => requestData('/wd/topSales/getTopOne')

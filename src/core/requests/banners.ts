import { list, record, requestData, text } from './requestData'

/** The places of the company's banners. */
export const BannerCodes = { Home: '0' } as const

const readBanner = record({
  id: text,
  image: text,
  title: text,
  url: text,
  /** The planner action that a tap starts, as JSON text, or "{}". */
  urlParam: text,
})
export type BannerRecord = ReturnType<typeof readBanner>

export const requestBannerList = async (params: { module: string }) =>
  list(readBanner)(await requestData('/wd/banner/getBannerList', params))

/** A banner with the time in which the opening screen may show it. */
export type OpeningBanner = Partial<BannerRecord> & { startTime: string; endTime: string }
export const requestOpeningViewBanner = () => requestData<OpeningBanner>('/wd/banner/getOpeningViewBanner')

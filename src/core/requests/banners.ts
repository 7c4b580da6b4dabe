import { type Reply, readTexts, requestData, type Texts } from './requestData'

/** Where the company's banners stand. */
export const BannerCodes = { Home: '0' } as const

const bannerTexts = ['id', 'image', 'title', 'url', 'urlParam'] as const
/** `urlParam` is what a tap starts: a planner action as JSON text, or "{}". */
export type BannerRecord = Texts<(typeof bannerTexts)[number]>

export async function requestBannerList(params: { module: string }): Promise<BannerRecord[]> {
  const banners = await requestData<Reply<keyof BannerRecord>[]>('/wd/banner/getBannerList', params)
  return (banners ?? []).map((banner) => readTexts(banner, bannerTexts))
}

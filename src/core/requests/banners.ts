import { requestData } from './requestData'

/** Where the company's banners stand. */
export const BannerCodes = { Home: '0' } as const

export type BannerRecord = {
  id: string
  image: string
  title: string
  url: string
  /** What a tap starts: a planner action as JSON text, or "{}". */
  urlParam: string
}

export async function requestBannerList(params: { module: string }): Promise<BannerRecord[]> {
  type Reply = { id?: string | number | null } & { [Name in Exclude<keyof BannerRecord, 'id'>]?: string | null }
  const banners = (await requestData<Reply[]>('/wd/banner/getBannerList', params)) ?? []
  return banners.map(({ id, image, title, url, urlParam }) => ({
    id: String(id ?? ''),
    image: image ?? '',
    title: title ?? '',
    url: url ?? '',
    urlParam: urlParam ?? '',
  }))
}

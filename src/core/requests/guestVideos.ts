import { useQuery } from '@tanstack/react-query'
import { readFigure } from '@/platform/money'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type Page, type Reply, readTexts, requestData, requestRecord, type Texts, toPage } from './requestData'

const videoTexts = ['videoId', 'videoTitle', 'videoImg', 'videoFile', 'videoVerbalTrick', 'shareImg'] as const
/** A video for friends. `videoVerbalTrick` is what to write beside it, `videoShareNum` how often it was passed on. */
export type AcquisitionVideo = Texts<(typeof videoTexts)[number]> & { videoShareNum: number }
type VideoReply = Reply<keyof AcquisitionVideo>

const toVideo = (sent: VideoReply): AcquisitionVideo => ({
  ...readTexts(sent, videoTexts),
  videoShareNum: readFigure(sent.videoShareNum) ?? 0,
})

const channelTexts = ['videoChannelId', 'channelName'] as const
export type VideoChannel = Texts<(typeof channelTexts)[number]>

export async function requestVideoChannelIds(): Promise<VideoChannel[]> {
  const channels = await requestData<Reply<keyof VideoChannel>[]>(
    '/wd/materialLibraryController/queryVideoChannelIdList',
  )
  return (channels ?? []).map((channel) => readTexts(channel, channelTexts))
}

export const useQueryVideoChannelIds = () =>
  useQuery({ queryKey: [QueryKeys.VideoChannel], queryFn: requestVideoChannelIds })

type VideoListParams = { pageNo: string; pageSize: string; videoChannelId: string }

export async function requestVideoList(params: VideoListParams): Promise<Page<AcquisitionVideo>> {
  return toPage(
    await requestData<PagedRows<VideoReply>>('/wd/materialLibraryController/queryVideoPageList', params),
    toVideo,
  )
}

export async function requestVideoDetail(params: { videoId: string }): Promise<AcquisitionVideo> {
  return toVideo(await requestRecord<VideoReply>('/wd/materialLibraryController/queryVideoDetails', params))
}

export const useQueryVideoDetail = (params: { videoId: string }) =>
  useQuery({ queryKey: [QueryKeys.VideoDetail, params], queryFn: () => requestVideoDetail(params) })

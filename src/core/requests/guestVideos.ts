import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { count, list, paged, record, requestData, requestRecord, text } from './requestData'

/** A video for friends. */
const readVideo = record({
  videoId: text,
  videoTitle: text,
  videoImg: text,
  videoFile: text,
  /** A text to write beside it. */
  videoVerbalTrick: text,
  shareImg: text,
  videoShareNum: count,
})
export type AcquisitionVideo = ReturnType<typeof readVideo>

const readChannel = record({ videoChannelId: text, channelName: text })
export type VideoChannel = ReturnType<typeof readChannel>

export const requestVideoChannelIds = async () =>
  list(readChannel)(await requestData('/wd/materialLibraryController/queryVideoChannelIdList'))

export const useQueryVideoChannelIds = () =>
  useQuery({ queryKey: [QueryKeys.VideoChannel], queryFn: requestVideoChannelIds })

type VideoListParams = { pageNo: string; pageSize: string; videoChannelId: string }

export const requestVideoList = async (params: VideoListParams) =>
  paged(readVideo)(await requestData('/wd/materialLibraryController/queryVideoPageList', params))

export const requestVideoDetail = async (params: { videoId: string }) =>
  readVideo(await requestRecord('/wd/materialLibraryController/queryVideoDetails', params))

export const useQueryVideoDetail = (params: { videoId: string }) =>
  useQuery({ queryKey: [QueryKeys.VideoDetail, params], queryFn: () => requestVideoDetail(params) })

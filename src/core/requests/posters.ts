import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { type Page, requestData, showTime, toPage } from './requestData'

export type PosterTag = {
  TAG_ID: string | number
  TAG_NAME: string
  hbSecondTagList?: { secondTagId: string | number; secondTagName: string }[] | null
}

export type PosterTemplate = {
  id: string
  name: string
  /** Relative to the company's server. */
  url: string
  /** "1" marks a new one. */
  isNew: string
  publishDate: string
}

/** A poster made for the advisor. */
export type PosterReply = { POSTER_URL?: string; TEMPLATE_NAME?: string; verbalTrick?: string | null }

export const requestClassifyTagList = async () =>
  (await requestData<PosterTag[]>('/wd/haibao/hbClassifyTagListNew')) ?? []

export const useQueryClassifyTagList = () =>
  useQuery({ queryKey: [QueryKeys.ClassifyTagList], queryFn: requestClassifyTagList })

/** An empty tag stands for all of them. */
export async function requestPosterList(params: {
  page: string
  rows: string
  TAG_ID: string
  secondTagId?: string
}): Promise<Page<PosterTemplate>> {
  type Row = {
    TEMPLATE_ID?: string | number | null
    TEMPLATE_NAME?: string | null
    TEMPLATE_URL?: string | null
    isNew?: string | number | null
    TEMPLATE_PUBTATE?: string | number | null
  }
  // This page lies in the reply itself, not in its data.
  const reply = await ovlRequestCommon<PagedRows<Row>>({ path: '/wd/haibao/hbTemplateList', params })
  return toPage(reply, (row) => ({
    id: String(row.TEMPLATE_ID ?? ''),
    name: row.TEMPLATE_NAME ?? '',
    url: row.TEMPLATE_URL ?? '',
    isNew: String(row.isNew ?? ''),
    publishDate: showTime(row.TEMPLATE_PUBTATE, 'yyyy-MM-dd hh:mm:ss'),
  }))
}

/** `page` counts the posters of the tag from 1. */
export type PosterPage = { TAG_ID: string; page: string }

export const requestPosterData = (params: PosterPage) => requestData<PosterReply>('/wd/haibao/newMakePoster', params)

export const requestNewHaiBaoCount = async () =>
  readFigure(await requestData<Figure>('/wd/haibao/queryNewHaiBaoCount')) ?? 0

import { useQuery } from '@tanstack/react-query'
import { type Figure, readFigure } from '@/platform/money'
import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import {
  type Page,
  type Reply,
  readTexts,
  requestData,
  requestRecord,
  showTime,
  type Texts,
  toPage,
} from './requestData'

const secondTagTexts = ['secondTagId', 'secondTagName'] as const
export type PosterTag = Texts<'TAG_ID' | 'TAG_NAME'> & { hbSecondTagList: Texts<(typeof secondTagTexts)[number]>[] }

export async function requestClassifyTagList(): Promise<PosterTag[]> {
  type Sent = Reply<'TAG_ID' | 'TAG_NAME'> & { hbSecondTagList?: Reply<(typeof secondTagTexts)[number]>[] | null }
  const tags = await requestData<Sent[]>('/wd/haibao/hbClassifyTagListNew')
  return (tags ?? []).map((tag) => ({
    ...readTexts(tag, ['TAG_ID', 'TAG_NAME']),
    hbSecondTagList: (tag.hbSecondTagList ?? []).map((row) => readTexts(row, secondTagTexts)),
  }))
}

export const useQueryClassifyTagList = () =>
  useQuery({ queryKey: [QueryKeys.ClassifyTagList], queryFn: requestClassifyTagList })

/** `url` is relative to the company's server; `isNew` "1" marks a new one. */
export type PosterTemplate = Texts<'id' | 'name' | 'url' | 'isNew' | 'publishDate'>

/** An empty tag stands for all of them. */
export async function requestPosterList(params: {
  page: string
  rows: string
  TAG_ID: string
  secondTagId?: string
}): Promise<Page<PosterTemplate>> {
  type Row = Reply<'TEMPLATE_ID' | 'TEMPLATE_NAME' | 'TEMPLATE_URL' | 'isNew' | 'TEMPLATE_PUBTATE'>
  // This page lies in the reply itself, not in its data.
  const reply = await ovlRequestCommon<PagedRows<Row>>({ path: '/wd/haibao/hbTemplateList', params })
  return toPage(reply, (row) => ({
    id: String(row.TEMPLATE_ID ?? ''),
    name: String(row.TEMPLATE_NAME ?? ''),
    url: String(row.TEMPLATE_URL ?? ''),
    isNew: String(row.isNew ?? ''),
    publishDate: showTime(row.TEMPLATE_PUBTATE, 'yyyy-MM-dd hh:mm:ss'),
  }))
}

/** A poster made for the advisor: its path on the company's server, its name, and what to write beside it. */
export type PosterReply = Texts<'POSTER_URL' | 'TEMPLATE_NAME' | 'verbalTrick'>
export const toPoster = (reply: Reply<keyof PosterReply>): PosterReply =>
  readTexts(reply, ['POSTER_URL', 'TEMPLATE_NAME', 'verbalTrick'])

/** `page` counts the posters of the tag, or of its part, from 1. */
export type PosterPage = { TAG_ID: string; secondTagId?: string; page: string }

export const requestPosterData = async (params: PosterPage) =>
  toPoster(await requestRecord<Reply<keyof PosterReply>>('/wd/haibao/newMakePoster', params))

export const requestNewHaiBaoCount = async () =>
  readFigure(await requestData<Figure>('/wd/haibao/queryNewHaiBaoCount')) ?? 0

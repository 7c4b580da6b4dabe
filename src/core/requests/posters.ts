import { useQuery } from '@tanstack/react-query'
import { ovlRequestCommon } from '../http/client'
import type { PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { count, type Fields, list, paged, record, requestData, requestRecord, showTime, text } from './requestData'

const readTag = record({
  TAG_ID: text,
  TAG_NAME: text,
  hbSecondTagList: list(record({ secondTagId: text, secondTagName: text })),
})
export type PosterTag = ReturnType<typeof readTag>

export const requestClassifyTagList = async () => list(readTag)(await requestData('/wd/haibao/hbClassifyTagListNew'))

export const useQueryClassifyTagList = () =>
  useQuery({ queryKey: [QueryKeys.ClassifyTagList], queryFn: requestClassifyTagList })

const toTemplate = (row: Fields) => ({
  id: text(row.TEMPLATE_ID),
  name: text(row.TEMPLATE_NAME),
  /** Relative to the company's server. */
  url: text(row.TEMPLATE_URL),
  /** "1" marks a new one. */
  isNew: text(row.isNew),
  publishDate: showTime(row.TEMPLATE_PUBTATE, 'yyyy-MM-dd hh:mm:ss'),
})
export type PosterTemplate = ReturnType<typeof toTemplate>

/** An empty tag stands for all of them. */
export const requestPosterList = async (params: { page: string; rows: string; TAG_ID: string; secondTagId?: string }) =>
  // This page lies in the reply itself, not in its data.
  paged(toTemplate)(await ovlRequestCommon<PagedRows>({ path: '/wd/haibao/hbTemplateList', params }))

/** A poster made for the advisor. */
export const toPoster = record({
  /** Its path on the company's server. */
  POSTER_URL: text,
  TEMPLATE_NAME: text,
  /** The text to write beside it. */
  verbalTrick: text,
})
export type PosterReply = ReturnType<typeof toPoster>

/** `page` counts the posters of the tag, or of its part, from 1. */
export type PosterPage = { TAG_ID: string; secondTagId?: string; page: string }

export const requestPosterData = async (params: PosterPage) =>
  toPoster(await requestRecord('/wd/haibao/newMakePoster', params))

export const requestNewHaiBaoCount = async () => count(await requestData('/wd/haibao/queryNewHaiBaoCount'))

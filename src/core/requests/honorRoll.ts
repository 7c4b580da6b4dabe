import { useQuery } from '@tanstack/react-query'
import type { Figure } from '@/platform/money'
import { QueryKeys } from '../query/queryKeys'
import { type Reply, readTexts, requestData, type Texts } from './requestData'

/** One list of awards, by its code. */
export type HonorCategoryItem = { categoryName: string; isShowMe: boolean }

type CategoryReply = { categoryName?: string | null; meFlag?: Figure }

/** All lists, those that name the advisor first. */
export async function requestCategoryList(): Promise<HonorCategoryItem[]> {
  const path = '/wd/ptot/rank/listCategory'
  const reply = await requestData<{ categoryList?: CategoryReply[] | null }>(path)
  const categories = (reply?.categoryList ?? []).map(({ categoryName, meFlag }) => ({
    categoryName: categoryName ?? '',
    isShowMe: String(meFlag) === '1',
  }))
  return categories.sort((one, other) => Number(other.isShowMe) - Number(one.isShowMe))
}

export const useQueryCategoryList = ({ userId }: { userId: string }) =>
  useQuery({ queryKey: [QueryKeys.ListCategory, userId], queryFn: requestCategoryList })

const rankTexts = ['userId', 'userName', 'unitName', 'headPic', 'rankNo'] as const

/** A person or unit on a list. Lists rank by an amount in yuan, or by a number of orders. */
export type HonorRankItem = Texts<(typeof rankTexts)[number]> & {
  amount: Figure
  orderNum: Figure
  /** The grade, a text; a number is none. */
  tagName: unknown
  isSelf: boolean
}

type RankReply = Reply<(typeof rankTexts)[number]> & {
  amount?: Figure
  orderNum?: Figure
  tagName?: unknown
  selfFlag?: Figure
}

export async function requestListRank(params: { categoryName: string; userId: string }): Promise<HonorRankItem[]> {
  const rows = await requestData<RankReply[]>('/wd/ptot/rank/listRank', params)
  return (rows ?? []).map((row) => ({
    ...readTexts(row, rankTexts),
    amount: row.amount ?? null,
    orderNum: row.orderNum ?? null,
    tagName: row.tagName ?? null,
    isSelf: String(row.selfFlag) === '1',
  }))
}

export const useQueryListRank = (params: { categoryName: string; userId: string }) =>
  useQuery({
    queryKey: [QueryKeys.ListRank, params],
    queryFn: () => requestListRank(params),
    enabled: params.categoryName !== '',
  })

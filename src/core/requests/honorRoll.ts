import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { asSent, type Fields, flag, list, record, requestData, text } from './requestData'

/** One list of awards, by its code. */
const toCategory = (row: Fields) => ({
  categoryName: text(row.categoryName),
  /** The list names the advisor. */
  isShowMe: flag(row.meFlag),
})
export type HonorCategoryItem = ReturnType<typeof toCategory>
const readCategories = record({ categoryList: list(toCategory) })

/** All lists, those that name the advisor first. */
export async function requestCategoryList() {
  const { categoryList } = readCategories(await requestData('/wd/ptot/rank/listCategory'))
  return categoryList.sort((one, other) => Number(other.isShowMe) - Number(one.isShowMe))
}

export const useQueryCategoryList = ({ userId }: { userId: string }) =>
  useQuery({ queryKey: [QueryKeys.ListCategory, userId], queryFn: requestCategoryList })

/** A person or unit on a list. Lists rank by an amount in yuan, or by a number of orders. */
const readRank = record({
  userId: text,
  userName: text,
  unitName: text,
  headPic: text,
  rankNo: text,
  amount: asSent,
  orderNum: asSent,
  /** The grade, a text; a number is none. */
  tagName: asSent,
})
const toRank = (row: Fields) => ({ ...readRank(row), isSelf: flag(row.selfFlag) })
export type HonorRankItem = ReturnType<typeof toRank>

export const requestListRank = async (params: { categoryName: string; userId: string }) =>
  list(toRank)(await requestData('/wd/ptot/rank/listRank', params))

export const useQueryListRank = (params: { categoryName: string; userId: string }) =>
  useQuery({
    queryKey: [QueryKeys.ListRank, params],
    queryFn: () => requestListRank(params),
    enabled: params.categoryName !== '',
  })

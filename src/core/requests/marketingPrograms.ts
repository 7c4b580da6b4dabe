import { useInfiniteQuery } from '@tanstack/react-query'
import { getInfiniteQueryNextPage } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { paged, record, requestData, text } from './requestData'

/** A marketing programme of the company's. */
const readProgram = record({
  marketingProgramName: text,
  publishTime: text,
  /** The people whom it is for. */
  programState: text,
  /** HTML. */
  programContent: text,
})
export type MarketingProgram = ReturnType<typeof readProgram>

/** `programState` may hold several, with commas between them. */
export type MarketingProgramFilter = { publishTime: string | null; programState: string }

export const requestMarketingProgramGetPage = async (params: MarketingProgramFilter & { page: string; rows: number }) =>
  paged(readProgram)(await requestData('/marketingProgram/getPage', params))

export function useInfiniteQueryMarketingProgram(filter: MarketingProgramFilter, isReady: boolean) {
  const { isLogin, userId } = useLogin()
  return useInfiniteQuery({
    queryKey: [QueryKeys.MarketingProgramGetPage, 'infinite', userId, filter],
    queryFn: ({ pageParam }) => requestMarketingProgramGetPage({ ...filter, page: pageParam, rows: 10 }),
    initialPageParam: '1',
    getNextPageParam: getInfiniteQueryNextPage,
    enabled: isLogin && isReady,
  })
}

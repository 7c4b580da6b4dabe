import { useInfiniteQuery } from '@tanstack/react-query'
import { getInfiniteQueryNextPage, type PagedRows } from '../query/queryClient'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Page, type Reply, readTexts, requestData, type Texts, toPage } from './requestData'

const programTexts = ['marketingProgramName', 'publishTime', 'programState', 'programContent'] as const
/** A marketing programme of the company's. `programState` is for whom it is, `programContent` HTML. */
export type MarketingProgram = Texts<(typeof programTexts)[number]>

/** `programState` may hold several, with commas between them. */
export type MarketingProgramFilter = { publishTime: string | null; programState: string }

export async function requestMarketingProgramGetPage(
  params: MarketingProgramFilter & { page: string; rows: number },
): Promise<Page<MarketingProgram>> {
  const page = await requestData<PagedRows<Reply<keyof MarketingProgram>>>('/marketingProgram/getPage', params)
  return toPage(page, (row) => readTexts(row, programTexts))
}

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

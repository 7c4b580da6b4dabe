import { useQuery } from '@tanstack/react-query'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { QueryKeys } from '@/core/query/queryKeys'
import { requesTodos } from '@/core/requests/assistant'
import { useLogin } from '@/core/store/hooks'
import { useToday } from '@/platform/useNow'

/** Today's todos; `count` is the number of kinds that have any. */
export function useTodayTodo(visit: number) {
  const { isLogin, userId } = useLogin()
  const queryKey = [QueryKeys.TodayTodo, userId, useToday()]
  // In the morning there is nothing to show until the first request has succeeded.
  const query = useQuery({ queryKey, queryFn: requesTodos, enabled: isLogin, refetchOnReconnect: true })
  useRefetchAtVisit(visit, [query])

  const todos = query.data ?? null
  const count = Object.values(todos ?? {}).filter((each) => each > 0).length
  return { todos, count, isLoading: query.isLoading }
}

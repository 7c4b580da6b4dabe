import { useEffect, useEffectEvent } from 'react'
import { requesTodos, type TodayTodoCounts } from '@/core/requests/assistant'
import { useLogin } from '@/core/store/hooks'
import { useReply } from '@/core/useReply'

/** What waits for the advisor today; `count` is the number of kinds that have work. */
export function useTodayTodo() {
  const { isLogin } = useLogin()
  const [todoData, refetchTodos] = useReply<TodayTodoCounts | null>(requesTodos, null)
  const loadFirst = useEffectEvent(refetchTodos)
  useEffect(() => {
    if (isLogin) loadFirst()
  }, [isLogin])

  const count = Object.values(todoData ?? {}).filter((each) => each > 0).length
  return { todoData, count, refetchTodos }
}

import { useEffect, useEffectEvent } from 'react'
import { requesTodos } from '@/core/requests/assistant'
import { useLogin } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'

/** What waits for the advisor today; `count` is the number of kinds that have work. */
export function useTodayTodo() {
  const { isLogin } = useLogin()
  const { data: todoData, refresh } = useLoad(requesTodos, null, { keepsLast: true })
  const refetchTodos = () => void refresh()
  const loadFirst = useEffectEvent(refetchTodos)
  useEffect(() => {
    if (isLogin) loadFirst()
  }, [isLogin])

  const count = Object.values(todoData ?? {}).filter((each) => each > 0).length
  return { todoData, count, refetchTodos }
}

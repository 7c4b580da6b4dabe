import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { toastError } from '@/core/http/toasts'
import { useLatest } from '@/core/latest'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { requestTakeEffectTask, type TakeEffectTasks } from '@/core/requests/taskCenter'
import { afterInteractions } from '@/platform/afterInteractions'

type State = { type: 'loading' | 'content' | 'error'; tasks: TakeEffectTasks | null }

/** Loads anew each time the screen comes to the front: points are claimed on a page of another site. */
export function useTasks() {
  const [state, setState] = useState<State>({ type: 'loading', tasks: null })
  const startRequest = useLatest()

  const load = useCallback(async () => {
    const isLatest = startRequest()
    try {
      const tasks = await requestTakeEffectTask()
      // The home tab tells the points, too.
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.TaskCenterGetTaskCount] })
      afterInteractions(() => {
        if (isLatest()) setState({ type: 'content', tasks })
      })
    } catch (error) {
      if (!isLatest()) return
      toastError(error)
      // The points earned so far are still true.
      setState(({ tasks }) => ({ type: 'error', tasks }))
    }
  }, [startRequest])
  useFocusEffect(useCallback(() => void load(), [load]))

  const retry = () => {
    setState(({ tasks }) => ({ type: 'loading', tasks }))
    void load()
  }
  return { ...state, retry }
}

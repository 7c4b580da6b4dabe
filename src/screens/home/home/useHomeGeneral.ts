import { useRef, useState } from 'react'
import { toastError } from '@/core/http/toasts'
import { useLatest } from '@/core/latest'
import { requestOnlineshopGeneral } from '@/core/requests/onlineshop'
import { useStatefulRedux } from '@/core/store/hooks'
import { setOnlineshopGeneralById } from '@/core/store/slices/onlineshopGeneralById'
import { store } from '@/core/store/store'
import { useToday } from '@/platform/useNow'
import { useUntilDone, useVisit } from '@/platform/useVisit'

/** Without this record the home tab shows nothing. A copy from an earlier day is shown until the new one has come. */
export function useHomeGeneral() {
  const [refreshing, setRefreshing] = useState(false)
  const { state, statefulType, setStatefulType } = useStatefulRedux({
    selector: ({ userId, onlineshopGeneralById }) => onlineshopGeneralById[userId],
  })
  const startRequest = useLatest()
  /** Each visit asks again until it succeeds, but only the first failure is told. */
  const isTold = useRef(false)

  const load = async () => {
    const isLatest = startRequest()
    const { userId } = store.getState()
    try {
      const general = await requestOnlineshopGeneral()
      if (!isLatest()) return
      store.dispatch(setOnlineshopGeneralById(userId, general))
      setStatefulType('content')
      setRefreshing(false)
      isTold.current = false
    } catch (error) {
      if (isLatest()) {
        if (!store.getState().onlineshopGeneralById[userId]) setStatefulType('error')
        else if (!isTold.current) toastError(error)
        isTold.current = true
        setRefreshing(false)
      }
      throw error
    }
  }
  useUntilDone(useVisit(), load, useToday())

  return {
    notice: state?.noticeList.rows[0],
    statefulType,
    refreshing,
    /** Shows the spinner at the top, or in place of the error. */
    reload() {
      isTold.current = false
      if (statefulType === 'error') setStatefulType('loading')
      else setRefreshing(true)
      load().catch(() => {}) // already told
    },
  }
}

import { useEffect, useEffectEvent } from 'react'
import type { UnknownAction } from 'redux'
import { useStatefulRedux } from '@/core/store/hooks'
import type { RootState } from '@/core/store/store'
import { afterInteractions } from '@/platform/afterInteractions'

type StoredListOptions<Row> = {
  stored: (state: RootState) => Row[] | undefined
  request: () => Promise<Row[]>
  store: (rows: Row[]) => UnknownAction
}

/** A list of the last visit shows at once, and gives way to what the servers have by now. */
export function useStoredList<Row>({ stored, request, store }: StoredListOptions<Row>) {
  const { state: rows, dispatch, statefulType: type, setStatefulType } = useStatefulRedux({ selector: stored })
  const load = () => {
    request().then(
      (list) =>
        afterInteractions(() => {
          dispatch(store(list))
          setStatefulType(list.length > 0 ? 'content' : 'empty')
        }),
      () => setStatefulType('error'),
    )
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])
  return { rows, type, load }
}

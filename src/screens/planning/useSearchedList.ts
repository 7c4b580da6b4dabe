import { useEffect, useEffectEvent, useRef } from 'react'
import type { LoadMoreListController } from '@/components/lists/LoadMoreList'
import { useDebounced } from '@/components/useDebounced'

/** For a list that follows a search text: it loads anew once the typing has paused. */
export function useSearchedList<Row>(queryText: string, wait: number) {
  const list = useRef<LoadMoreListController<Row>>(null)
  const reload = useDebounced(() => list.current?.reload(), wait)
  const askedText = useRef(queryText)
  const search = useEffectEvent((text: string) => {
    if (text !== askedText.current) reload()
    askedText.current = text
  })
  useEffect(() => search(queryText), [queryText])
  return { list, reload }
}

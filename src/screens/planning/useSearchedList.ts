import { useEffect, useEffectEvent, useRef } from 'react'
import type { LoadMoreListController } from '@/components/lists/LoadMoreList'
import { useDebounced } from '@/components/useDebounced'
import { searchedText } from '@/platform/pastedNumber'

/** For a list that follows a search text: it loads anew once the typing has paused. `query` is what to ask for. */
export function useSearchedList<Row>(typed: string, wait: number) {
  const query = searchedText(typed)
  const list = useRef<LoadMoreListController<Row>>(null)
  const reload = useDebounced(() => list.current?.reload(), wait)
  const askedText = useRef(query)
  const search = useEffectEvent((text: string) => {
    if (text !== askedText.current) reload()
    askedText.current = text
  })
  useEffect(() => search(query), [query])
  return { list, reload, query }
}

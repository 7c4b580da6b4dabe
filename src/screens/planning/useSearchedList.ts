import { useEffect, useEffectEvent, useRef } from 'react'
import type { LoadMoreListController } from '@/components/lists/LoadMoreList'
import { useDebounced } from '@/components/useDebounced'
import { trimAllSpace } from '@/platform/formatters'

/** The servers know numbers without the blanks with which the app shows them. */
export const searchedText = (typed: string) => (/^[\d\s]+$/.test(typed) ? trimAllSpace(typed) : typed.trim())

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

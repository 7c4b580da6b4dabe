/*
 * Gives the trend screens a common frame: a title bar, the handling of the query result, and a
 * scrolling area for the content. Callers pass the result whole and describe just the loaded
 * state, as renderContent and isEmpty take data that is neither null nor undefined.
 */
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView } from '@/components/basics'
import { QueryResultView } from '@/components/lists/QueryResultView'
import type { QueryResult } from '@/components/lists/queryResult'
import { Scaffold } from '@/components/Scaffold'
import { stylez } from '@/res'

type TrendPageProps<Data> = {
  title: string
  result: QueryResult<Data>
  isEmpty?: (data: NonNullable<Data>) => boolean
  renderContent: (data: NonNullable<Data>) => ReactNode
}

/** The page on which each entry of a manager's lists opens. */
export function TrendPage<Data>({ title, result, isEmpty, renderContent }: TrendPageProps<Data>) {
  // An inset of 34 gives a bottom padding of 34; an inset of 0 falls back to 20.
  const { bottom } = useSafeAreaInsets()
  return (
    <Scaffold titleBar={{ title, bottomLine: true }}>
      <QueryResultView
        style={stylez.flex1_bgBackground}
        emptyStyle={stylez.flex1}
        errorStyle={stylez.flex1}
        result={result}
        isEmpty={isEmpty}
        renderContent={(data) => (
          <ScrollView contentContainerStyle={{ paddingBottom: bottom || 20 }}>{renderContent(data)}</ScrollView>
        )}
      />
    </Scaffold>
  )
}

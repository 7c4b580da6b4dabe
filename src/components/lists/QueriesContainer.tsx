/*
 * Combines several queries into one view, so that the content gets all of their data at once. One
 * waiting query is enough to show loading, and after that one failed query is enough to show the
 * error. Otherwise the data is collected in the order of `result` and goes to the content, or to
 * the empty view if a part is missing or `isEmpty` says so.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { texts } from '@/res'
import { QueryLabelView } from './QueryLabelView'
import { QueryEmptyFace, type QueryFaceProps, QueryLoadingFace } from './QueryResultView'
import { isWaiting, type QueryResult } from './queryResult'

type Results = readonly QueryResult<unknown>[]
type DataOf<List extends Results> = { [Index in keyof List]: NonNullable<List[Index]['data']> }
type PartialDataOf<List extends Results> = { [Index in keyof List]: List[Index]['data'] }

type QueriesContainerProps<List extends Results> = QueryFaceProps & {
  /**
   * The spread makes TypeScript infer a tuple, so each position of the data keeps the type of its
   * own query.
   */
  result: readonly [...List]
  renderContent: (data: DataOf<List>) => ReactNode
  isEmpty?: (data: DataOf<List>) => boolean
  onEmptyPress?: (data: PartialDataOf<List>) => void
  onErrorPress?: (errors: unknown[]) => void
  renderEmptyView?: (data: PartialDataOf<List>) => ReactNode
  renderErrorView?: (errors: unknown[]) => ReactNode
}

/** Shows its content when all of its queries have data. */
export function QueriesContainer<List extends Results>({ style, ...props }: QueriesContainerProps<List>) {
  // Without queries even the outer view is left out.
  return props.result.length === 0 ? null : <View style={style}>{faceOrContent(props)}</View>
}

function faceOrContent<List extends Results>(props: QueriesContainerProps<List>): ReactNode {
  const { plain, isEmpty } = props
  const results: Results = props.result
  if (results.some(isWaiting)) return plain ? null : <QueryLoadingFace {...props} />
  if (results.some(({ status }) => status === 'error')) return plain ? null : errorFace(props)

  const data = results.map((result) => result.data)
  // Just undefined and null count as missing; 0, false and an empty string are data. For `[5,
  // undefined]` this is false, so `isEmpty` isn't called and the empty handlers get that same
  // array.
  const isComplete = data.every((each) => each !== undefined && each !== null)
  if (isComplete && !isEmpty?.(data as DataOf<List>)) return props.renderContent(data as DataOf<List>)
  if (plain) return null
  const partialData = data as PartialDataOf<List>
  if (props.renderEmptyView) return props.renderEmptyView(partialData)
  return <QueryEmptyFace {...props} onPress={() => props.onEmptyPress?.(partialData)} />
}

function errorFace<List extends Results>(props: QueriesContainerProps<List>): ReactNode {
  const results: Results = props.result
  // Positions match the queries, so the array also has an entry for each query that didn't fail.
  const errors = results.map(({ error }) => error)
  if (props.renderErrorView) return props.renderErrorView(errors)
  const press = () => {
    // A handler from the caller replaces the refetch. Without one, all queries are fetched again,
    // including those that succeeded.
    if (props.onErrorPress) props.onErrorPress(errors)
    else if (!props.errorRefetchDisabled) for (const { refetch } of results) void refetch()
  }
  return (
    <QueryLabelView
      style={props.errorStyle}
      icon={props.errorIcon ?? 'no-network'}
      text={texts.networkErrorToReload}
      onPress={press}
    />
  )
}

/*
 * Chooses between the content of one query and its loading, error and empty faces.
 * `QueryResultView` draws the outer view, and `faceOrContent` tests the states in order: waiting,
 * failed, then data or none. The faces are exported so that the containers for several or paged
 * queries look and react the same. Each face takes its settings from the shared props, which
 * callers simply spread.
 */
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { isNoFundAccount, parseQueryErrorMessage } from '@/core/http/errors'
import { texts } from '@/res'
import { type QueryIcon, QueryLabelView } from './QueryLabelView'
import { QueryLoadingView } from './QueryLoadingView'
import { isWaiting, type QueryResult, queryErrorText } from './queryResult'

export type QueryFaceProps = {
  style?: StyleProp<ViewStyle>
  loadingStyle?: StyleProp<ViewStyle>
  emptyStyle?: StyleProp<ViewStyle>
  errorStyle?: StyleProp<ViewStyle>
  /** Draws nothing until there is content. */
  plain?: boolean
  loadingText?: string
  emptyIcon?: QueryIcon
  emptyText?: string
  errorIcon?: QueryIcon
  errorRefetchDisabled?: boolean
  renderLoadingView?: (face: ReactElement) => ReactNode
}

export type QueryResultViewProps<Data> = QueryFaceProps & {
  result: QueryResult<Data>
  renderContent: (data: NonNullable<Data>) => ReactNode
  isEmpty?: (data: NonNullable<Data>) => boolean
  /** Shows a general sentence instead of the error's own. */
  errorMessageDisabled?: boolean
  onEmptyPress?: (data: Data | undefined) => void
  onErrorPress?: (error: unknown) => void
  renderEmptyView?: (data: Data | undefined) => ReactNode
  renderErrorView?: (error: unknown) => ReactNode
}

/** Shows the content of a query, or that it is loading, empty or failed. */
export function QueryResultView<Data>({ style, ...props }: QueryResultViewProps<Data>) {
  return <View style={style}>{faceOrContent(props)}</View>
}

function faceOrContent<Data>(props: QueryResultViewProps<Data>): ReactNode {
  const { result, plain, isEmpty } = props
  const { status, data } = result
  // Waiting is tested first, so the lines below deal with a query that has settled on data or an
  // error.
  if (isWaiting(result)) return plain ? null : <QueryLoadingFace {...props} />
  if (status === 'error') {
    if (plain) return null
    return props.renderErrorView ? props.renderErrorView(result.error) : <QueryErrorFace {...props} />
  }
  // `isEmpty` never sees undefined or null. Values such as 0 or an empty array are content unless
  // `isEmpty` returns true for them.
  if (data !== undefined && data !== null && !isEmpty?.(data)) return props.renderContent(data)
  if (plain) return null
  if (props.renderEmptyView) return props.renderEmptyView(data)
  // `onPress` follows the spread and wraps the handler, so the face needs to know nothing about
  // the data.
  return <QueryEmptyFace {...props} onPress={() => props.onEmptyPress?.(data)} />
}

export function QueryLoadingFace({ loadingStyle, loadingText, renderLoadingView }: QueryFaceProps) {
  const face = <QueryLoadingView style={loadingStyle} text={loadingText} />
  // The caller gets the finished face and can wrap it or leave it out.
  return renderLoadingView ? renderLoadingView(face) : face
}

export function QueryEmptyFace({
  emptyStyle,
  emptyIcon = 'no-data',
  emptyText = texts.defaultNoData,
  onPress,
}: Pick<QueryFaceProps, 'emptyStyle' | 'emptyIcon' | 'emptyText'> & { onPress?: () => void }) {
  return <QueryLabelView style={emptyStyle} icon={emptyIcon} text={emptyText} onPress={onPress} />
}

type QueryErrorFaceProps = Pick<QueryFaceProps, 'errorStyle' | 'errorIcon' | 'errorRefetchDisabled'> & {
  /**
   * Only the error and `refetch` are needed, so results of single and paged queries both fit.
   */
  result: Pick<QueryResult<unknown>, 'error' | 'refetch'>
  errorMessageDisabled?: boolean
  onErrorPress?: (error: unknown) => void
}

export function QueryErrorFace({
  result: { error, refetch },
  errorStyle,
  errorIcon = 'no-network',
  errorMessageDisabled,
  errorRefetchDisabled,
  onErrorPress,
}: QueryErrorFaceProps) {
  const message = errorMessageDisabled ? null : parseQueryErrorMessage(error)
  const press = () => {
    // The caller's handler comes first and gets the raw error, even when refetching is disabled.
    // Without a handler, a press fetches again unless that is disabled or the message says that
    // there is no fund account.
    if (onErrorPress) onErrorPress(error)
    else if (!errorRefetchDisabled && !isNoFundAccount(message)) void refetch()
  }
  return <QueryLabelView style={errorStyle} icon={errorIcon} text={queryErrorText(message)} onPress={press} />
}

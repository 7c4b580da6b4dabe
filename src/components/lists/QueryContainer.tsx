/*
 * Shows its children once one query, or a group of them, has data, and otherwise a loading, error
 * or empty view. `generateQueryResultStatus` reduces the result to a few flags, which are tested
 * in a fixed order: pending, then error, then empty. `ignoreResult` comes before all of them.
 */
import type { ReactElement, ReactNode } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { isNoFundAccount } from '@/core/http/errors'
import { colors, images, texts } from '@/res'
import { EmptyOrErrorView } from './EmptyOrErrorView'
import { type QueryResult, queryErrorText } from './queryResult'
import { generateQueryResultStatus } from './queryStatus'

export type QueryContainerProps = {
  result: QueryResult<unknown> | readonly QueryResult<unknown>[]
  /** Shows the content in every state of the query. */
  ignoreResult?: boolean
  /**
   * The parent evaluates the JSX for these in every state, so expressions in it must cope with
   * data that isn't there yet.
   */
  children?: ReactNode
  loadingElement?: ReactElement
  loadingStyle?: StyleProp<ViewStyle>
  loadingIndicatorWrapperStyle?: StyleProp<ViewStyle>
  loadingText?: string
  emptyStyle?: StyleProp<ViewStyle>
  /** Null removes the picture. */
  emptyIcon?: ImageSourcePropType | null
  emptyText?: string
  onEmptyPress?: () => void
  errorStyle?: StyleProp<ViewStyle>
  errorIcon?: ImageSourcePropType | null
  /** Not shown. It tells a friend without a fund account from a real error. */
  errorText?: string
  disabledAutoRefetchWhenErrorPress?: boolean
  onErrorPress?: () => void
}

export function QueryContainer(props: QueryContainerProps) {
  // Defaults apply to undefined only, so a null icon gets through and removes the picture.
  const { result, ignoreResult, children, emptyIcon = images.icDefaultMagnify, errorIcon = images.icDefaultUfo } = props
  const { isPending, isError, isEmpty, errorMessage } = generateQueryResultStatus(result)

  if (ignoreResult) return children
  if (isPending) {
    return (
      props.loadingElement ?? (
        <View style={[styles.loading, props.loadingStyle]}>
          <KQIndicatorWrapper style={[styles.indicator, props.loadingIndicatorWrapperStyle]} text={props.loadingText} />
        </View>
      )
    )
  }
  if (isError) {
    // This depends on the `errorText` prop alone, not on the query's own error. If it matches, the
    // view shows the "no data" text and a press does nothing.
    const isBlocked = isNoFundAccount(props.errorText)
    const press = () => {
      if (isBlocked) return
      // The caller's handler replaces the refetch. Wrapping and flattening treats both forms
      // alike: one query `a` gives `[a]`, and a list `[a, b]` stays `[a, b]`.
      if (props.onErrorPress) props.onErrorPress()
      else if (!props.disabledAutoRefetchWhenErrorPress) for (const { refetch } of [result].flat()) void refetch()
    }
    return (
      <EmptyOrErrorView
        style={props.errorStyle}
        icon={errorIcon}
        text={isBlocked ? texts.defaultNoData : queryErrorText(errorMessage)}
        onPress={press}
      />
    )
  }
  if (!isEmpty) return children
  return (
    <EmptyOrErrorView
      style={props.emptyStyle}
      icon={emptyIcon}
      text={props.emptyText || texts.defaultNoData}
      onPress={props.onEmptyPress}
    />
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center' },
  indicator: { backgroundColor: colors.transparent },
})

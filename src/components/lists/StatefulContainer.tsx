/*
 * Shows its children, a loading indicator, or a notice with icon and text, depending on the `type`
 * it is given. It holds no state: the caller chooses the type and supplies what a press on the
 * notice does.
 */
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { DefaultIconType } from '@/components/DefaultIcon'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import type { StatefulType } from '@/core/statefulType'
import { dimensions, stylez } from '@/res'
import { QueryLabelView } from './QueryLabelView'
import { withReloadHint } from './queryResult'

type StatefulContainerProps = {
  type: StatefulType
  children?: ReactNode
  /** The style of the views for loading, empty and failed content. */
  style?: StyleProp<ViewStyle>
  loadingText?: string
  emptyText?: string
  emptyIcon?: DefaultIconType
  errorText?: string
  /** Shown below the text of empty and failed content. */
  emptyBottomElement?: ReactElement
  onEmptyPress?: () => void
  onErrorPress?: () => void
}

export function StatefulContainer({
  type,
  children,
  style,
  loadingText,
  emptyText = '暂无数据',
  emptyIcon = 'no-data',
  errorText = '网络开小差，点击重新加载',
  emptyBottomElement,
  onEmptyPress,
  onErrorPress,
}: StatefulContainerProps) {
  if (type === 'loading') {
    return (
      <View style={[styles.loading, style]}>
        <KQIndicatorWrapper text={loadingText} style={stylez.bgTransparent} />
      </View>
    )
  }
  // Any type other than the three named here counts as content. Below this line the type is
  // 'empty' or 'error', which the choice of `face` relies on.
  if (type !== 'empty' && type !== 'error') return children

  // The default error text contains 点击 and stays as it is, whereas a text without it, such as
  // 系统维护中, gets the hint on a second line.
  const face =
    type === 'error'
      ? { icon: 'no-network' as const, text: withReloadHint(errorText), onPress: onErrorPress }
      : { icon: emptyIcon, text: emptyText, onPress: onEmptyPress }
  return (
    <QueryLabelView style={[styles.notice, style]} {...face}>
      {emptyBottomElement}
    </QueryLabelView>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, minHeight: dimensions.sh / 2, alignItems: 'center' },
  notice: { flex: 1, paddingTop: 24, paddingBottom: 96 },
})

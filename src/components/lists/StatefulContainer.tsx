import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon, type DefaultIconType } from '@/components/DefaultIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQIndicatorWrapper } from '@/components/tabs/KQIndicatorWrapper'
import type { StatefulType } from '@/core/statefulType'
import { colors, dimensions, stylez } from '@/res'

type StatefulContainerProps = {
  type: StatefulType
  children?: ReactNode
  /** Style of the faces that take the content's place. */
  style?: StyleProp<ViewStyle>
  loadingText?: string
  emptyText?: string
  emptyIcon?: DefaultIconType
  errorText?: string
  /** Stands under the text of the empty and the failed face. */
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
  if (type !== 'empty' && type !== 'error') return children

  const isError = type === 'error'
  return (
    <View style={[styles.notice, style]}>
      <KQTouchableOpacity activeOpacity={0.6} style={styles.touch} onPress={isError ? onErrorPress : onEmptyPress}>
        <DefaultIcon type={isError ? 'no-network' : emptyIcon} />
        <Text style={styles.text}>{isError ? errorText : emptyText}</Text>
        {emptyBottomElement}
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, minHeight: dimensions.sh / 2, alignItems: 'center' },
  notice: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingTop: 24, paddingBottom: 96 },
  touch: { alignItems: 'center' },
  text: { fontSize: 16, color: colors.empty, textAlign: 'center', marginTop: 16, paddingHorizontal: 32 },
})

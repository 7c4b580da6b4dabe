/*
 * Draws the row at the end of a list: a spinner while the next page loads, a text in three other
 * states, or nothing. `FooterView` supplies the Chinese texts, the fixed height and the press
 * handlers, and leaves the choice to `ListFooter`. `ListFooter` looks up both text and handler by
 * the footer type, so the two records share the same keys.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'
import type { FooterType } from './footerType'

export type FooterViewProps = {
  type: FooterType
  isEmpty?: boolean
  doneText?: string
  emptyText?: string
  onDragLoadMorePress?: () => void
  onErrorPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function FooterView({
  type,
  isEmpty = false,
  doneText = '暂无更多内容',
  emptyText = '暂无数据',
  onDragLoadMorePress,
  onErrorPress,
  style,
}: FooterViewProps) {
  // `isEmpty` matters for `done` alone: a finished list with no rows shows `emptyText`, one with
  // rows shows `doneText`.
  const texts = {
    dragToLoadMore: '上拉加载更多',
    error: '网络开小差，点击继续加载',
    done: isEmpty ? emptyText : doneText,
  }
  return (
    <ListFooter
      type={type}
      texts={texts}
      onPress={{ dragToLoadMore: onDragLoadMorePress, error: onErrorPress }}
      style={[styles.box, style]}
      textStyle={styles.text}
    />
  )
}

type FooterText = 'dragToLoadMore' | 'error' | 'done'

export type ListFooterProps = {
  type: FooterType
  texts: Record<FooterText, string>
  onPress: Partial<Record<FooterText, () => void>>
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  doneTextStyle?: StyleProp<TextStyle>
}

/** The line below a list, which shows the state of its next page. */
export function ListFooter({ type, texts, onPress, style, textStyle, doneTextStyle }: ListFooterProps) {
  if (type === 'loading') {
    return (
      <View style={[styles.footer, style]}>
        <KQIndicator size="small" />
      </View>
    )
  }
  // A type without a text draws nothing and takes no height, since the box style sits on the views
  // below. The cast after this line relies on the check.
  if (!(type in texts)) return null
  const shown = type as FooterText
  const text = <Text style={[textStyle, shown === 'done' && doneTextStyle]}>{texts[shown]}</Text>
  const press = onPress[shown]
  // A text without a handler gives no touch feedback. `FooterView` passes none for `done`, so that
  // text can't be pressed there.
  if (!press) return <View style={[styles.footer, style]}>{text}</View>
  // The key makes each text a new button. The pause after a press would otherwise block the next one, too.
  return (
    <KQTouchableOpacity key={shown} activeOpacity={0.6} style={[styles.footer, style]} onPress={press}>
      {text}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  footer: { width: dimensions.sw, alignItems: 'center', justifyContent: 'center' },
  box: { height: 72 },
  text: { fontSize: 13, color: colors.content },
})

/*
 * Draws the footer of an infinite query by passing shared texts to `ListFooter`, and unlike
 * `FooterView` it also takes a press and a text style for the finished state.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { colors, texts } from '@/res'
import { ListFooter } from './FooterView'
import type { FooterType } from './footerType'

export type InfiniteQueryFooterViewProps = {
  type: FooterType
  isEmpty?: boolean
  doneText?: string
  doneTextStyle?: StyleProp<TextStyle>
  onDragLoadMorePress?: () => void
  onErrorPress?: () => void
  onDonePress?: () => void
  style?: StyleProp<ViewStyle>
}

export function InfiniteQueryFooterView({
  type,
  isEmpty = false,
  doneText = texts.noMoreData,
  doneTextStyle,
  onDragLoadMorePress,
  onErrorPress,
  onDonePress,
  style,
}: InfiniteQueryFooterViewProps) {
  // `doneText` loses to the general "no data" text when `isEmpty` is true. The caller's `style`
  // comes after the box style, so it can replace the height of 60.
  return (
    <ListFooter
      type={type}
      texts={{
        dragToLoadMore: texts.dragToLoadMore,
        error: texts.networkErrorToLoadMore,
        done: isEmpty ? texts.defaultNoData : doneText,
      }}
      onPress={{ dragToLoadMore: onDragLoadMorePress, error: onErrorPress, done: onDonePress }}
      style={[styles.box, style]}
      textStyle={styles.text}
      doneTextStyle={doneTextStyle}
    />
  )
}

const styles = StyleSheet.create({
  box: { height: 60 },
  text: { fontSize: 12, color: colors.content },
})

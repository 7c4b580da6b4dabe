import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, texts } from '@/res'

export type EmptyViewHandle = { updateHeight(height: number): void }

export type EmptyViewProps = {
  isEmpty: boolean
  emptyIcon?: ComponentProps<typeof DefaultIcon>['type']
  emptyText?: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  ref?: Ref<EmptyViewHandle>
}

/** What a list shows in place of its rows when there are none. */
export function EmptyView({
  isEmpty,
  emptyIcon = 'no-data',
  emptyText = texts.defaultNoData,
  onPress,
  style,
  ref,
}: EmptyViewProps) {
  const [height, updateHeight] = useState(dimensions.sw / 2)
  useImperativeHandle(ref, () => ({ updateHeight }), [])
  if (!isEmpty) return null
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.block, { height }, style]} onPress={onPress}>
      <DefaultIcon type={emptyIcon} />
      <Text style={styles.text}>{emptyText}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  block: { width: dimensions.sw, justifyContent: 'center', alignItems: 'center' },
  text: { paddingTop: 16, fontSize: 16, color: colors.empty, textAlign: 'center' },
})

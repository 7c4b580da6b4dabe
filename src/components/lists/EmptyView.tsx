import { type Ref, useImperativeHandle, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { DefaultIconType } from '@/components/DefaultIcon'
import { dimensions, texts } from '@/res'
import { QueryLabelView } from './QueryLabelView'

export type EmptyViewHandle = { updateHeight(height: number): void }

export type EmptyViewProps = {
  isEmpty: boolean
  emptyIcon?: DefaultIconType
  emptyText?: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  ref?: Ref<EmptyViewHandle>
}

/** Takes the place of an empty list. */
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
    <QueryLabelView
      icon={emptyIcon}
      text={emptyText}
      style={[{ flexGrow: 0, width: dimensions.sw, height }, style]}
      onPress={onPress}
    />
  )
}

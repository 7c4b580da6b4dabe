/*
 * Draws the system's spinner with a preset label, size and colour, which the caller's props can
 * replace because they are spread last.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { colors } from '@/res'
import { isIOS } from '@/res/device'

export type KQIndicatorProps = ActivityIndicatorProps

export function KQIndicator(props: KQIndicatorProps) {
  return (
    <ActivityIndicator aria-label="加载中" size="small" color={isIOS ? colors.content : colors.primary} {...props} />
  )
}

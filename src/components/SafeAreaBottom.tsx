import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

type SafeAreaBottomProps = { children?: ReactNode; style?: StyleProp<ViewStyle> }

/** Keeps buttons at the bottom of a screen or sheet above the phone's home indicator. */
export function SafeAreaBottom({ children, style }: SafeAreaBottomProps) {
  const { bottom } = useSafeAreaInsets()
  if (bottom > 0) return <View style={[{ paddingBottom: 20 }, style]}>{children}</View>
  return style ? <View style={style}>{children}</View> : children
}

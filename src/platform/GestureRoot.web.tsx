import { View } from 'react-native'
import type { GestureRootProps } from './GestureRoot'

/** Browsers need nothing, and so the gesture library comes with the first screen that uses it. */
export function GestureRoot({ children }: GestureRootProps) {
  return <View style={{ flex: 1 }}>{children}</View>
}

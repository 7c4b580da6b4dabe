import { View } from 'react-native'
import type { GestureRootProps } from './GestureRoot'

/**
 * Browsers don't need the gesture library's root view. So the library is loaded only with the first screen that uses
 * it.
 */
export function GestureRoot({ children }: GestureRootProps) {
  return <View style={{ flex: 1 }}>{children}</View>
}

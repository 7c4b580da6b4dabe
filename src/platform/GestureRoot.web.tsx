import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Browsers need nothing, and so the gesture library comes with the first screen that uses it. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>
}

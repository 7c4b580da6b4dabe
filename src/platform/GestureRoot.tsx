import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

export type GestureRootProps = { children: ReactNode }

/** What the phone needs around everything that follows a finger. */
export function GestureRoot({ children }: GestureRootProps) {
  return <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
}

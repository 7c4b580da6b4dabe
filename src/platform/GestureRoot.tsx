import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

export type GestureRootProps = { children: ReactNode }

/** On phones, gestures work only inside this view. */
export function GestureRoot({ children }: GestureRootProps) {
  return <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
}

import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

type Props = { children: ReactNode }

/** What the phone needs around everything that follows a finger. */
export function GestureRoot({ children }: Props) {
  return <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
}

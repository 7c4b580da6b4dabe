import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

export type GestureRootProps = { children: ReactNode; onLayout?: ViewProps['onLayout'] }

/** What the phone needs around everything that follows a finger. */
export function GestureRoot({ children, onLayout }: GestureRootProps) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }} onLayout={onLayout}>
      {children}
    </GestureHandlerRootView>
  )
}

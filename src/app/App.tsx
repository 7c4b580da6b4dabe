import { QueryClientProvider } from '@tanstack/react-query'
import { LogBox } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { queryClient } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { GestureRoot } from '@/platform/GestureRoot'
import { device } from '@/res/device'
import { noteAppHeight } from '@/res/dimensions'
import { AppContent } from './AppContent'
import { StoreGate } from './StoreGate'

// Callbacks travel as parameters; no state of the navigation is ever stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

/** Browsers tell their insets a moment later; the first screen needn't wait for them. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...device.window },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

export function App() {
  return (
    <Provider store={store}>
      <StoreGate>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider initialMetrics={firstMetrics}>
            <GestureRoot onLayout={({ nativeEvent }) => noteAppHeight(nativeEvent.layout.height)}>
              <AppContent />
            </GestureRoot>
          </SafeAreaProvider>
        </QueryClientProvider>
      </StoreGate>
    </Provider>
  )
}

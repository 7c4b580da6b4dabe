import { QueryClientProvider } from '@tanstack/react-query'
import { LogBox } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { queryClient } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { GestureRoot } from '@/platform/GestureRoot'
import { dimensions } from '@/res/dimensions'
import { AppContent } from './AppContent'
import { StoreGate } from './StoreGate'

// Some parameters are callbacks. That does no harm, as the navigation state is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

/** Measured before the provider does it, so that the first screen needn't wait. */
const firstMetrics = {
  frame: { x: 0, y: 0, width: dimensions.sw, height: dimensions.deviceHeight },
  insets: { top: dimensions.statusBarHeight, left: 0, right: 0, bottom: dimensions.insetsBottom },
}

export function App() {
  return (
    <Provider store={store}>
      <StoreGate>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider initialMetrics={firstMetrics}>
            <GestureRoot>
              <AppContent />
            </GestureRoot>
          </SafeAreaProvider>
        </QueryClientProvider>
      </StoreGate>
    </Provider>
  )
}

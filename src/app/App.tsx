import { QueryClientProvider } from '@tanstack/react-query'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { queryClient } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { GestureRoot } from '@/platform/GestureRoot'
import { noteAppHeight } from '@/res/dimensions'
import { AppContent } from './AppContent'
import { StoreGate } from './StoreGate'

export function App() {
  return (
    <Provider store={store}>
      <StoreGate>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <GestureRoot onLayout={({ nativeEvent }) => noteAppHeight(nativeEvent.layout.height)}>
              <AppContent />
            </GestureRoot>
          </SafeAreaProvider>
        </QueryClientProvider>
      </StoreGate>
    </Provider>
  )
}

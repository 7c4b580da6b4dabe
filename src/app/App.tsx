import { QueryClientProvider } from '@tanstack/react-query'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { queryClient } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { AppContent } from './AppContent'
import { StoreGate } from './StoreGate'

export function App() {
  return (
    <Provider store={store}>
      <StoreGate>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <GestureHandlerRootView style={styles.root}>
              <AppContent />
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </QueryClientProvider>
      </StoreGate>
    </Provider>
  )
}

const styles = StyleSheet.create({ root: { flex: 1 } })

/*
 * Checks that a screen which throws on a cached reply shows the error face, and that pressing it
 * brings the screen back with fresh data. It uses the app's real store and query client, since
 * recovery depends on clearing what they keep.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { QueryClientProvider, useQuery } from '@tanstack/react-query'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { queryClient } from '@/core/query/queryClient'
import { store } from '@/core/store/store'
import { Text } from './basics'
import { ScreenBoundary } from './ScreenBoundary'

const Stack = createNativeStackNavigator()
/** Fails with a stored reply that has the form of an earlier version. */
function Friends() {
  // The stale time of five minutes makes the seeded reply count as fresh, so the query function
  // doesn't run at first and data.rows is undefined, which makes join throw.
  const { data } = useQuery({ queryKey: ['Friends'], queryFn: async () => ({ rows: ['林婉清'] }), staleTime: 300_000 })
  return <Text>{data ? data.rows.join() : '加载中'}</Text>
}

test('a screen that breaks at what was kept says so, and a touch loads it anew', async () => {
  queryClient.setQueryData(['Friends'], {})
  jest.spyOn(console, 'error').mockImplementation() // the framework reports what was caught
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <Stack.Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
            <Stack.Screen name="Friends" component={Friends} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  )
  // The error face is there right after the first render, but the new reply arrives
  // asynchronously, hence findByText below.
  fireEvent.press(screen.getByText('页面出错了，点击重试'))
  expect(await screen.findByText('林婉清')).toBeTruthy()
})

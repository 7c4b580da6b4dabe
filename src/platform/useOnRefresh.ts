import { useState } from 'react'

/** Wraps a refresh for a pull-down gesture: `refreshing` is true until it has ended, well or badly. */
export function useOnRefresh(refresh: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)
  const onRefresh = async () => {
    setRefreshing(true)
    try {
      await refresh()
    } catch {
      // What was refreshed shows its own error.
    }
    setRefreshing(false)
  }
  return { refreshing, setRefreshing, onRefresh }
}

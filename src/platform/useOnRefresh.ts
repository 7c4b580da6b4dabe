import { useState } from 'react'

/** A refresh for the pull-down gesture. `refreshing` is true until it has ended or failed. */
export function useOnRefresh(refresh: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)
  const onRefresh = async () => {
    setRefreshing(true)
    try {
      await refresh()
    } catch {
      // The view whose data was refreshed shows the error.
    }
    setRefreshing(false)
  }
  return { refreshing, setRefreshing, onRefresh }
}

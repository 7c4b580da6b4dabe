import { useFocusEffect } from '@react-navigation/native'
import { focusManager, onlineManager, type UseQueryResult } from '@tanstack/react-query'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { watchConnection } from '@/platform/network'
import { useEachVisit } from '@/platform/useVisit'

type Freshness = { dataUpdatedAt?: number; staleTime?: number }

/** Loads again each time the screen comes to the front, unless the data is fresh enough. */
export function useRefreshOnFocusOnlyIfStale(refetch: () => unknown, { dataUpdatedAt, staleTime }: Freshness) {
  const refresh = useEffectEvent(() => {
    if (!dataUpdatedAt || !staleTime || Math.abs(Date.now() - dataUpdatedAt) >= staleTime) refetch()
  })
  useFocusEffect(useCallback(() => refresh(), []))
}

type Refetched = Pick<UseQueryResult, 'isEnabled' | 'refetch'>

/** Asks queries again at each visit (see `useVisit`); one that is under way already is left to it. */
export function useRefetchAtVisit(visit: number, queries: Refetched[]) {
  useEachVisit(visit, () => {
    for (const { isEnabled, refetch } of queries) if (isEnabled) void refetch({ cancelRefetch: false })
  })
}

/** Tells the query library whether the app is in front. */
export function useHttpQueryAppFocusManager() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => focusManager.setFocused(state === 'active'))
    return () => subscription.remove()
  }, [])
}

/** Tells queries whether the phone is online. */
export function useHttpQueryAppOnlineManager() {
  useEffect(
    () =>
      watchConnection((isConnected) => {
        if (isConnected !== null) onlineManager.setOnline(isConnected)
      }),
    [],
  )
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useRef } from 'react'

/** Fetches again whenever the screen comes back to the front; its first appearance loads by itself. */
export function useRefreshOnFocus(refetch: () => void) {
  const isFirstFocus = useRef(true)
  const refresh = useEffectEvent(refetch)
  useFocusEffect(
    useCallback(() => {
      if (!isFirstFocus.current) refresh()
      isFirstFocus.current = false
    }, []),
  )
}

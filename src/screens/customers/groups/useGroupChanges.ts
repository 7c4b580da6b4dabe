import { useEffect, useEffectEvent } from 'react'
import { AppEvents, EventBus } from '@/core/appEvents'

/** Loads the groups anew when one has changed, which may be after the advisor has left its editor. */
export function useGroupChanges(load: () => unknown) {
  const loadAnew = useEffectEvent(load)
  useEffect(() => {
    const subscription = EventBus.on(AppEvents.onRefreshGroups, () => void loadAnew())
    return subscription.remove
  }, [])
}

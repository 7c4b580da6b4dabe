import { type ReactNode, useSyncExternalStore } from 'react'
import { persistor } from '@/core/store/store'

/** Draws nothing until the last run's state is back, so that the first screen already knows who was signed in. */
export function StoreGate({ children }: { children: ReactNode }) {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored)
  return isRestored ? children : null
}

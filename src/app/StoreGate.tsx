import { type ReactNode, useSyncExternalStore } from 'react'
import { persistor } from '@/core/store/store'

/** Draws nothing until the stored state has been read, so that the first screen knows who was signed in. */
export function StoreGate({ children }: { children: ReactNode }) {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored)
  return isRestored ? children : null
}

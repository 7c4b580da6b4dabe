export type HandedOut = { id: number; time: number; kind: string; data: unknown }

const MOST_KEPT = 200
let records: readonly HandedOut[] = []
let newestId = 0
const listeners = new Set<() => void>()

/**
 * Records what the app gave to the phone and a browser can't carry out: `handedOut('share', { title, url })`. The panel
 * beside the phone shows the records, and tests read them from `window.phone`. A kind such as "wechat.shareText" begins
 * with the receiver.
 */
export function handedOut(kind: string, data?: unknown) {
  newestId += 1
  records = [...records.slice(1 - MOST_KEPT), { id: newestId, time: Date.now(), kind, data }]
  for (const listener of listeners) listener()
}

export const readHandedOut = () => records

export function watchHandedOut(listener: () => void): () => void {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

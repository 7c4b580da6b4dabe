import { asyncStore } from '@/platform/asyncStore'
import { logger } from '@/platform/logger'

/** Server replies by path and parameters: for five minutes in memory, without an end on the device. */
const memory = new Map<string, { reply: unknown; removal: ReturnType<typeof setTimeout> }>()
const MEMORY_TIME = 300_000

export async function readCachedReply(key: string): Promise<unknown> {
  const kept = memory.get(key)
  if (kept) return kept.reply
  const stored = await asyncStore.getItem(key)
  return stored ? JSON.parse(stored).data : null
}

export function writeCachedReply(key: string, reply: unknown) {
  clearTimeout(memory.get(key)?.removal)
  memory.set(key, { reply, removal: setTimeout(() => memory.delete(key), MEMORY_TIME) })
  asyncStore
    .setItem(key, JSON.stringify({ time: Date.now(), data: reply }))
    .catch((error) => logger('RequestCache', 'not stored', error))
}

export async function clearCachedReplies() {
  for (const { removal } of memory.values()) clearTimeout(removal)
  memory.clear()
  // Replies lie under the path that they came from; no other key begins with a slash.
  await clearStored('/')
}

/** Stores what no server can tell again: on a full device the kept replies make room for it. */
export async function storeLasting(key: string, value: string) {
  try {
    await asyncStore.setItem(key, value)
  } catch {
    await clearCachedReplies()
    await asyncStore.setItem(key, value)
  }
}

/** Removes every stored value whose key begins with the given text. */
export async function clearStored(beginning: string) {
  const keys = (await asyncStore.getAllKeys()).filter((key) => key.startsWith(beginning))
  await Promise.all(keys.map((key) => asyncStore.removeItem(key)))
}

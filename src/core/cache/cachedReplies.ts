import { asyncStore } from '@/platform/asyncStore'
import { logger } from '@/platform/logger'

/** Server replies by path and parameters. Memory keeps them for five minutes, the device until they are cleared. */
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
  // The keys of replies are paths. No other key begins with a slash.
  await clearStored('/')
}

/**
 * Stores a value that can't be loaded from a server again. If the device is full, it deletes the kept replies first.
 */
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

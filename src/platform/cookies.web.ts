import type { Cookies } from './cookies'

/** Scripts can't read the session cookie in a browser, so the stand-in server tells its value and removes it. */
const SESSION = '/__host/session'

export const cookies: Cookies = {
  async readSid() {
    const reply = await fetch(SESSION)
    const { sid }: { sid: string | null } = await reply.json()
    return sid
  },
  async clear() {
    await fetch(SESSION, { method: 'DELETE', signal: AbortSignal.timeout(3000) })
  },
}

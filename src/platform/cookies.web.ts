import type { Cookies } from './cookies'

/** The session cookie is out of a script's reach, so the server tells it and ends it. */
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

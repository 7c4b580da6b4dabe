/*
 * Keeps sign-ins and picture codes in two server-side maps, whose random keys travel in cookies.
 * Opening a session reads the request's cookie and looks up its advisor; the returned functions
 * then change the maps and set cookies on the reply. A picture code is checked in a later request,
 * which finds it through the `picture` cookie.
 */
import { randomBytes } from 'node:crypto'
import type { FastifyReply, FastifyRequest } from 'fastify'
import type { Session } from './area'
import { type Advisor, findAdvisor } from './data/advisors'
import { createPictureCode } from './data/pictureCode'
import { state } from './data/state'

const advisorIds = state(() => new Map<string, string>())
const pictureCodes = state(() => new Map<string, string>())

/** For tests, which can't read the code in the picture. */
export const newestPictureCode = () => [...pictureCodes.value.values()].at(-1) ?? null

/** The session of the request's cookie, with its advisor. */
export function openSession(request: FastifyRequest, reply: FastifyReply): Session & { advisor: Advisor | null } {
  const sid = readCookie(request, 'sid')
  // Looked up once, when the session is opened, so `advisor` stays the same after `start` or
  // `end`.
  const advisor = findAdvisor((sid && advisorIds.value.get(sid)) || '') ?? null
  const setCookie = (name: string, value: string, more = '') =>
    reply.header('Set-Cookie', `${name}=${value}; Path=/; HttpOnly; SameSite=Lax${more}`)
  return {
    id: sid,
    advisor,
    start(newAdvisor) {
      const newSid = newId()
      advisorIds.value.set(newSid, newAdvisor.id)
      setCookie('sid', newSid)
      return newSid
    },
    end() {
      if (sid) advisorIds.value.delete(sid)
      // A `Max-Age` of 0 makes the browser drop the cookie at once.
      setCookie('sid', '', '; Max-Age=0')
    },
    newPictureCode() {
      const [id, code] = [newId(), createPictureCode()]
      pictureCodes.value.set(id, code)
      setCookie('picture', id)
      return code
    },
    isRightPictureCode(code) {
      const shown = pictureCodes.value.get(readCookie(request, 'picture') ?? '')
      // Without the first check, an unknown picture and a missing code would count as equal, both
      // being undefined.
      return shown !== undefined && shown === code
    },
  }
}

/** The reply of the real servers after a session has ended. */
export function endedSession(path: string) {
  const message = '登录已过期，请重新登录'
  return path.startsWith('/wechat/api/')
    ? { status: 'fail', errorCode: 401, message }
    : { status: 'fail', errorCode: -2, message }
}

const newId = () => randomBytes(16).toString('hex')

function readCookie(request: FastifyRequest, name: string): string | null {
  const pairs = (request.headers.cookie ?? '').split(';').map((pair) => pair.trim().split('='))
  // An empty value counts as no cookie: `sid=; picture=ab` gives null for `sid` and `ab` for
  // `picture`.
  return pairs.find(([key]) => key === name)?.[1] || null
}

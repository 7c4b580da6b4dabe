import type { FastifyInstance } from 'fastify'
import { resetState } from './data/state'
import { newestPictureCode } from './sessions'

/** A change of the next replies of a path, or of one SERVERID operation there. */
export type Steering = {
  path: string
  operation?: string
  /** The number of replies to change; 1 by default. */
  times?: number
  delay?: number
  /** Holds the reply back until `/__test/release` is called. */
  hold?: boolean
  status?: number
  body?: unknown
}
export type SeenRequest = { path: string; operation?: string; params: Record<string, string>; isKnown: boolean }

export type TestControl = ReturnType<typeof createTestControl>

export function createTestControl(server: FastifyInstance) {
  let steerings: Steering[] = []
  let requests: SeenRequest[] = []
  let held: { path: string; release: () => void }[] = []

  const releaseAll = () => {
    for (const each of held) each.release()
    held = []
  }

  server.post<{ Body: Steering }>('/__test/replies', ({ body }) => {
    steerings.push({ ...body, times: body.times ?? 1 })
    return {}
  })
  /**
   * Sends a held reply of the path: the oldest one, or the one that `nth` names. Without a path, all of them are sent.
   */
  server.post<{ Body: { path?: string; nth?: number } }>('/__test/release', ({ body: { path, nth = 0 } }, reply) => {
    if (!path) {
      releaseAll()
      return {}
    }
    const chosen = held.filter((each) => each.path === path)[nth]
    if (!chosen) return reply.code(404).send({ message: `No reply number ${nth} of ${path} is held` })
    held = held.filter((each) => each !== chosen)
    chosen.release()
    return {}
  })
  server.get<{ Querystring: { path?: string } }>('/__test/requests', ({ query: { path } }) =>
    requests.filter((request) => !path || request.path === path),
  )
  server.get('/__test/picture-code', () => newestPictureCode() ?? '')
  server.post('/__test/reset', () => {
    releaseAll()
    steerings = []
    requests = []
    resetState()
    return {}
  })

  return {
    noteUnknown(path: string, operation?: string) {
      requests.push({ path, operation, params: {}, isKnown: false })
    },
    /** Changes a reply as the test wants. Returns the reply to send instead of the usual one, if any. */
    async steer(path: string, operation: string | undefined, params: Record<string, string>) {
      requests.push({ path, operation, params, isKnown: true })
      const steering = steerings.find(
        (each) => each.times && each.path === path && (!each.operation || each.operation === operation),
      )
      if (!steering) return null
      steering.times! -= 1
      if (steering.hold) await new Promise<void>((release) => held.push({ path, release }))
      if (steering.delay) await new Promise((resolve) => setTimeout(resolve, steering.delay))
      return steering.status || steering.body !== undefined ? { status: steering.status, body: steering.body } : null
    },
  }
}

import type { FastifyInstance } from 'fastify'
import { resetState } from './data/state'
import { newestPictureCode } from './sessions'

/** What a test wants done with the next replies of a path, or of one SERVERID operation there. */
export type Steering = {
  path: string
  operation?: string
  /** How many replies; 1 if not said. */
  times?: number
  delay?: number
  /** Keeps the reply back until `/__test/release` asks for it. */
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
  /** Lets one held reply of the path go, the oldest unless `nth` names another; without a path, all of them. */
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
    /** Does what the test asked for; gives back the reply to send if it isn't the usual one. */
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

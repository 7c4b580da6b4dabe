import { currentSession, isCurrentSession, type RequestSession } from './http/session'

const queues = new Map<string, { session: RequestSession; last: Promise<unknown> }>()

/**
 * Sends a request after all earlier ones about the same `subject`, such as a customer's plans, have ended. Otherwise
 * two changes could reach the server in the wrong order, and the older one would stay. Requests that read also use this
 * where they could return the state before a change. A request must never start another one of its own subject: both
 * would wait for ever.
 */
export function inTurn<Reply>(subject: string, request: () => Promise<Reply>): Promise<Reply> {
  const before = queues.get(subject)
  // Requests of an earlier sign-in may never end.
  const isWaiting = before && isCurrentSession(before.session)
  const reply = (isWaiting ? before.last : Promise.resolve()).then(request)
  const last = reply.catch(() => {}) // the caller handles the error
  const queue = { session: currentSession(), last }
  queues.set(subject, queue)
  void last.then(() => queues.get(subject) === queue && queues.delete(subject))
  return reply
}

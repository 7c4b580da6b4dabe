import { currentSession, isCurrentSession, type RequestSession } from './http/session'

const queues = new Map<string, { session: RequestSession; last: Promise<unknown> }>()

/**
 * Sends a request once those before it about the same `subject`, such as a customer's plans, have ended. Two changes of
 * one thing may overtake one another on the way, and the server would keep the older one. A reading waits its turn, too,
 * where it would otherwise show what was there before a change. A request never starts another one of its own subject:
 * both would wait without end.
 */
export function inTurn<Reply>(subject: string, request: () => Promise<Reply>): Promise<Reply> {
  const before = queues.get(subject)
  // Requests of an earlier sign-in may stay without an answer.
  const isWaiting = before && isCurrentSession(before.session)
  const reply = (isWaiting ? before.last : Promise.resolve()).then(request)
  const last = reply.catch(() => {}) // whoever asked is told
  const queue = { session: currentSession(), last }
  queues.set(subject, queue)
  void last.then(() => queues.get(subject) === queue && queues.delete(subject))
  return reply
}

import { currentSession } from './http/session'

/**
 * Gives a function that sends each request once the one before it has ended. Two changes of the same thing may overtake
 * one another on the way, and the server would keep the older one.
 */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve()
  let sender = ''
  return function send<Reply>(request: () => Promise<Reply>): Promise<Reply> {
    const { userId } = currentSession()
    // What the advisor before has sent may stay without an answer.
    if (userId !== sender) last = Promise.resolve()
    sender = userId
    const reply = last.then(request)
    last = reply.catch(() => {}) // whoever asked is told
    return reply
  }
}

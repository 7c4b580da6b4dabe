/**
 * Gives a function that sends each request once the one before it has ended. Two changes of the same thing may overtake
 * one another on the way, and the server would keep the older one.
 */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve()
  return function send<Reply>(request: () => Promise<Reply>): Promise<Reply> {
    const reply = last.then(request)
    last = reply.catch(() => {}) // whoever asked is told
    return reply
  }
}

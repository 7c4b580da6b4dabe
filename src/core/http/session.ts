import { store } from '../store/store'

/** The session that a request belongs to. */
export type RequestSession = { endedBefore: number; userId: string }

let ended = 0
let closing: Promise<void> | undefined

export function currentSession(): RequestSession {
  return { endedBefore: ended, userId: store.getState().userId }
}

/** False for a request of an earlier session: what its late answer says of the session concerns nobody any more. */
export function isCurrentSession({ endedBefore, userId }: RequestSession): boolean {
  return endedBefore === ended && userId === store.getState().userId
}

/**
 * Whether a refusal may sign the advisor out. Before the sign-in is through there is nobody to sign out, and what it has
 * begun must not be undone.
 */
export function endsSignIn(session: RequestSession): boolean {
  return session.userId !== '' && isCurrentSession(session)
}

/**
 * An answer that comes after another advisor has signed in is for nobody: the screen that asked has gone, and what it
 * would store or show is not the new advisor's.
 */
export function forSameAdvisor<Answer>({ userId }: RequestSession, answer: Promise<Answer>): Promise<Answer> {
  const isForNobody = () => {
    const now = store.getState().userId
    return userId !== '' && now !== '' && userId !== now
  }
  return new Promise((resolve, reject) => {
    answer.then(
      (value) => isForNobody() || resolve(value),
      (error) => isForNobody() || reject(error),
    )
  })
}

/**
 * Ends the session; `close` does away with its cookies. A session that is being closed already is not closed a second
 * time, since that could take the cookies from the request that tells the server.
 */
export function endSession(close: () => Promise<void>): Promise<void> {
  ended += 1
  closing ??= close().finally(() => {
    closing = undefined
  })
  return closing
}

/** New requests wait for this, a sign-in among them, or the old session's end would take their cookies too. */
export async function sessionClosed(): Promise<void> {
  await closing
}

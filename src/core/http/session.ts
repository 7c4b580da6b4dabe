import { store } from '../store/store'

/** The session that a request belongs to. */
export type RequestSession = { endedBefore: number; userId: string }

let ended = 0
let closing: Promise<void> | undefined

export function currentSession(): RequestSession {
  return { endedBefore: ended, userId: store.getState().userId }
}

/** False for a request of an earlier session. Its late reply must not change anything in the present one. */
export function isCurrentSession({ endedBefore, userId }: RequestSession): boolean {
  return endedBefore === ended && userId === store.getState().userId
}

/** Whether a refused request may sign the advisor out. During the sign-in it may not: that would undo the sign-in. */
export function endsSignIn(session: RequestSession): boolean {
  return session.userId !== '' && isCurrentSession(session)
}

/**
 * Never settles when another advisor has signed in before the reply came: the screen that asked has gone, and its data
 * must not be shown to the new advisor.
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
 * Ends the session; `close` removes its cookies. If the session is closing already, it isn't closed a second time,
 * since that could remove the cookies before the server has been told.
 */
export function endSession(close: () => Promise<void>): Promise<void> {
  ended += 1
  closing ??= close().finally(() => {
    closing = undefined
  })
  return closing
}

/**
 * Every new request, such as a sign-in, waits for this. Otherwise the end of the old session would remove its cookies.
 */
export async function sessionClosed(): Promise<void> {
  await closing
}

import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { screenInFront } from './appNavigation'
import { toastError } from './http/toasts'

type Action = { message: string; press: string }

/** The last press on each open screen, by the screen's key, until its request has ended. */
const running = new Map<string, Action>()
/** The press whose loading box is on the screen. The back key closes the box, but the request goes on. */
let shown: Action | null = null

function showBox(action: Action) {
  shown = action
  showAppLoading({ message: action.message })
}

/**
 * Sends a request for a press, under the loading box. Everything in the app that is sent by a press goes through here:
 *
 *     const open = (plan: PlanId) =>
 *       act('加载中..', plan, requestPlan, (reply) => pushToPlanScreen(navigation, reply))
 *
 * `sent` is plain data, and `work` sends nothing else. Presses are told apart by it: while a request is running, the
 * same press only shows its loading box again. A different press starts at once; the earlier request still goes on, but
 * its `then` is not called any more.
 *
 * `then` opens the next screen or changes this one. It is not called either when the advisor has moved to another
 * screen meanwhile. Put into `work` whatever has to happen in any case: a toast, an event, a changed cache. Errors are
 * always shown.
 */
export function act<Sent, Result>(
  message: string,
  sent: Sent,
  work: (sent: Sent) => Promise<Result>,
  then?: (result: Result) => void,
  { onError = toastError }: ActOptions = {},
) {
  const screen = screenInFront()
  const press = message + JSON.stringify(sent)
  const unfinished = running.get(screen)
  if (unfinished?.press === press) return showBox(unfinished)

  const action = { message, press }
  running.set(screen, action)
  showBox(action)
  /** Returns true when nothing else was pressed on the screen since. */
  const end = () => {
    if (shown === action) dismissAppLoading()
    return running.get(screen) === action && running.delete(screen)
  }
  // Inside a promise, so that an error thrown before the first `await` of `work` is handled like any other.
  void Promise.resolve(sent)
    .then(work)
    .then(
      (result) => {
        if (end() && screenInFront() === screen) then?.(result)
      },
      (error) => {
        end()
        onError(error)
      },
    )
}

export type ActOptions = { onError?: (error: unknown) => void }

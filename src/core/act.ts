import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { screenInFront } from './appNavigation'
import { toastError } from './http/toasts'

type Action = { message: string; press: string }

/** What was pressed last on each open screen, until its answer is there. */
const running = new Map<string, Action>()
/** The loading box that is up belongs to this one; the back key closes the box, never the work behind it. */
let shown: Action | null = null

function showBox(action: Action) {
  shown = action
  showAppLoading({ message: action.message })
}

/**
 * Carries out what a press asks of the server, under the loading box. This is the app's one way to do so:
 *
 *     const open = (plan: PlanId) =>
 *       act('加载中..', plan, requestPlan, (reply) => pushToPlanScreen(navigation, reply))
 *
 * `work` gets everything it sends from `sent`, plain data by which presses are told apart: the same press meanwhile only
 * brings the box back. Another one is carried out at once; what was pressed before is still sent, but no longer leads
 * anywhere. `then` goes on to the next screen, or changes this one, and is left out when the advisor has moved on
 * meanwhile. What has to happen anyway (a toast, an event, a changed cache) belongs into `work`. A failure is always told.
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
  /** True when nothing else was pressed here since. */
  const end = () => {
    if (shown === action) dismissAppLoading()
    return running.get(screen) === action && running.delete(screen)
  }
  // Called inside a promise, so that work which throws at once ends like any other.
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

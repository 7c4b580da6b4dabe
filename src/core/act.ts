import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { appNavigationRef } from './appNavigation'
import { toastError } from './http/toasts'

type Action = { message: string; about: string }

/** What was pressed last on each open screen, until its answer is there. */
const running = new Map<string, Action>()
/** Whose loading box is up; the back key closes the box, never the work behind it. */
let shown: Action | null = null

function showBox(action: Action) {
  shown = action
  showAppLoading({ message: action.message })
}

function screenInFront() {
  if (!appNavigationRef.isReady()) return ''
  return (appNavigationRef.getCurrentRoute() as { key: string } | undefined)?.key ?? ''
}

/**
 * Carries out what a press asks of the server, under the loading box. This is the app's one way to do so:
 *
 *     const save = () => act('保存中..', () => requestSaveCustomer(draft), () => closeScreen(navigation))
 *
 * A press meanwhile only brings the box back, and sends nothing. `then` goes on to the next screen, or changes this one,
 * and is left out when the advisor has moved on meanwhile. What has to happen anyway (a toast, an event, a changed cache)
 * belongs into `work`. A failure is always told.
 */
export function act<Result>(
  message: string,
  work: () => Promise<Result>,
  then?: (result: Result) => void,
  { onError = toastError, about = '' }: ActOptions = {},
) {
  const screen = screenInFront()
  const unfinished = running.get(screen)
  if (unfinished?.about === about) return showBox(unfinished)

  const action = { message, about }
  running.set(screen, action)
  showBox(action)
  /** True when nothing else was pressed here since. */
  const end = () => {
    if (shown === action) dismissAppLoading()
    return running.get(screen) === action && running.delete(screen)
  }
  // Called inside a promise, so that work which throws at once ends like any other.
  void Promise.resolve()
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

export type ActOptions = {
  onError?: (error: unknown) => void
  /**
   * Which one of several was pressed: a plan of a list, a friend. Another one is carried out at once; what was pressed
   * before is still sent, but no longer leads anywhere.
   */
  about?: string
}

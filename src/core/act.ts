import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { appNavigationRef } from './appNavigation'
import { toastError } from './http/toasts'

type Action = { message: string }

/** What each open screen has asked for and not been answered yet. */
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
 * A screen carries out one action at a time: a press meanwhile only brings the box back. `then` goes on to the next
 * screen, or changes this one, and is left out when the advisor has moved on meanwhile. What has to happen anyway (a
 * toast, an event, a changed cache) belongs into `work`. A failure is always told.
 */
export function act<Result>(
  message: string,
  work: () => Promise<Result>,
  then?: (result: Result) => void,
  onError: (error: unknown) => void = toastError,
) {
  const screen = screenInFront()
  const unfinished = running.get(screen)
  if (unfinished) return showBox(unfinished)

  const action = { message }
  running.set(screen, action)
  showBox(action)
  const end = () => {
    running.delete(screen)
    if (shown === action) dismissAppLoading()
  }
  // Called inside a promise, so that work which throws at once ends like any other.
  void Promise.resolve()
    .then(work)
    .finally(end)
    .then((result) => {
      if (screenInFront() === screen) then?.(result)
    }, onError)
}

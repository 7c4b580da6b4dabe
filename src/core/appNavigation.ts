import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { afterInteractions } from '@/platform/afterInteractions'
import { returnTo } from './navigation'

/**
 * Moves between screens for code that has no navigation object of its own: the HTTP layer when the server refuses
 * access, sign-out, the page bridge, flows that end several screens deep.
 */
export const appNavigationRef = createNavigationContainerRef()

/** Tells open screens apart, also two of the same name; empty before the first one. */
export function screenInFront() {
  if (!appNavigationRef.isReady()) return ''
  return (appNavigationRef.getCurrentRoute() as { key: string } | undefined)?.key ?? ''
}

/** Runs once what moves on the screen has come to rest, so that a change of the sign-in state is through before it. */
export function appNavigateToScreen(name: string, params?: object) {
  if (!appNavigationRef.isReady()) return
  afterInteractions(() => {
    if (appNavigationRef.isReady()) appNavigationRef.dispatch(returnTo(name, params))
  })
}

export function appNavigateToLoginScreen() {
  appNavigateToScreen('Login')
}

/** Back to the main tabs from any depth; the tab that was selected stays selected. */
export function appBackToMainScreen() {
  appNavigateToScreen('Main')
}

type BackTarget = { screenName: string; onNotFound?: () => void }

/** Goes back to the open screen of that name; of several, to the one opened first. Its parameters stay. */
export function appBackToScreenByName({ screenName, onNotFound }: BackTarget) {
  if (!screenName || !appNavigationRef.isReady()) return
  const place = findPlace(appNavigationRef.getRootState(), screenName)
  if (!place) return onNotFound?.()
  const above = place.stack.routes.length - 1 - place.index
  if (above > 0) appNavigationRef.dispatch({ ...StackActions.pop(above), target: place.stack.key })
}

export const appBackToMainScreenByName = appBackToScreenByName

export function appPushToScreen(name: string, params: object = {}) {
  if (appNavigationRef.isReady()) appNavigationRef.dispatch(StackActions.push(name, params))
}

export function appResetRoot(state?: PartialState<NavigationState>) {
  if (appNavigationRef.isReady()) appNavigationRef.resetRoot(state)
}

type State = NavigationState | PartialState<NavigationState>
type Place = { stack: State; index: number }

/** Looks from the bottom of the stack upwards, into each screen's own routes before the next screen. */
function findPlace(stack: State | undefined, name: string): Place | undefined {
  for (const [index, route] of (stack?.routes ?? []).entries()) {
    const place = stack && route.name === name ? { stack, index } : findPlace(route.state, name)
    if (place) return place
  }
}

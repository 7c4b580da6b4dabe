import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { afterInteractions } from '@/platform/afterInteractions'
import { returnTo } from './navigation'

/**
 * Moves between screens for code without a navigation object of its own: the HTTP layer when the server refuses access,
 * sign-out, the messages of web pages, and flows that end several screens deep.
 */
export const appNavigationRef = createNavigationContainerRef()

/** The key of the screen in front, which differs for two screens of the same name. Empty before the first screen. */
export function screenInFront() {
  if (!appNavigationRef.isReady()) return ''
  return (appNavigationRef.getCurrentRoute() as { key: string } | undefined)?.key ?? ''
}

/** Waits until animations have ended, so that a change of the sign-in state has taken effect before. */
export function appNavigateToScreen(name: string, params?: object) {
  if (!appNavigationRef.isReady()) return
  afterInteractions(() => {
    if (appNavigationRef.isReady()) appNavigationRef.dispatch(returnTo(name, params))
  })
}

export function appNavigateToLoginScreen() {
  appNavigateToScreen('Login')
}

/** Returns to the main tabs from any depth. The selected tab stays selected. */
export function appBackToMainScreen() {
  appNavigateToScreen('Main')
}

type BackTarget = { screenName: string; onNotFound?: () => void }

/** Closes all screens above the open screen of that name, or above the lowest one of several. Its parameters stay. */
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

/** Searches from the bottom of the stack upwards, and the routes inside a screen before the next screen. */
function findPlace(stack: State | undefined, name: string): Place | undefined {
  for (const [index, route] of (stack?.routes ?? []).entries()) {
    const place = stack && route.name === name ? { stack, index } : findPlace(route.state, name)
    if (place) return place
  }
}

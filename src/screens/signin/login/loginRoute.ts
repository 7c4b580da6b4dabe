/*
 * Keeps the login route's name and navigation apart from the screen, so callers needn't import the
 * screen.
 */
import { type Navigation, replaceToScreen, returnToScreen } from '@/core/navigation'

export const ROUTE_NAME_LOGIN = 'Login'

export function navigateToLoginScreen(navigation: Navigation) {
  returnToScreen(navigation, ROUTE_NAME_LOGIN)
}

export function replaceToLoginScreen(navigation: Navigation) {
  replaceToScreen(navigation, ROUTE_NAME_LOGIN)
}

import { reloadAppAsync } from 'expo'
import * as SplashScreen from 'expo-splash-screen'
import { AppState } from 'react-native'

/** Starts the app's script again. The host application keeps running. */
export function restartApp() {
  void reloadAppAsync()
}

/** Calls the handler when the app returns to the foreground, but not at its start. */
export function onAppActive(handler: () => void): { remove(): void } {
  // An iPhone is also "inactive" while the system shows a question, and "active" again after the answer.
  let wasAway = false
  return AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    handler()
  })
}

/** The launch screen stays until the app hides it. Both functions may be called more than once. */
export function keepLaunchScreen() {
  void SplashScreen.preventAutoHideAsync().catch(() => {}) // already gone
}

export function hideLaunchScreen() {
  void SplashScreen.hideAsync().catch(() => {}) // already gone
}

import { reloadAppAsync } from 'expo'
import * as SplashScreen from 'expo-splash-screen'
import { AppState } from 'react-native'

/** Loads the app's script anew; the host application goes on running. */
export function restartApp() {
  void reloadAppAsync()
}

/** Calls when the app comes back to the front, not at its start. */
export function onAppActive(handler: () => void): { remove(): void } {
  // An iPhone is also "inactive" while the system asks something, and "active" again after the answer.
  let wasAway = false
  return AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    wasAway = false
    handler()
  })
}

/** The launch screen stays until the app asks for its end. Asking twice does no harm. */
export function keepLaunchScreen() {
  void SplashScreen.preventAutoHideAsync().catch(() => {}) // already gone
}

export function hideLaunchScreen() {
  void SplashScreen.hideAsync().catch(() => {}) // already gone
}

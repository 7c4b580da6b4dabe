import { reloadAppAsync } from 'expo'
import * as SplashScreen from 'expo-splash-screen'
import { AppState } from 'react-native'

/** Loads the app's script anew; the host application goes on running. */
export function restartApp() {
  void reloadAppAsync()
}

/** Calls when the app comes back to the front, not at its start. */
export function onAppActive(handler: () => void): { remove(): void } {
  return AppState.addEventListener('change', (state) => {
    if (state === 'active') handler()
  })
}

/** The launch screen stays until the app asks for its end. Asking twice does no harm. */
export function keepLaunchScreen() {
  void SplashScreen.preventAutoHideAsync().catch(() => {}) // already gone
}

export function hideLaunchScreen() {
  void SplashScreen.hideAsync().catch(() => {}) // already gone
}

import { AppState } from 'react-native'
import { deviceEvents } from './deviceEvents'
import type * as Phone from './lifecycle'

export const restartApp: typeof Phone.restartApp = () => window.location.reload()

/** The page is shown again, or the panel beside the phone says so. */
export const onAppActive: typeof Phone.onAppActive = (handler) => {
  const subscriptions = [
    AppState.addEventListener('change', (state) => state === 'active' && handler()),
    deviceEvents.on('return_to_app', handler),
  ]
  return {
    remove() {
      for (const subscription of subscriptions) subscription.remove()
    },
  }
}

/** The page itself brings the launch screen, so that something shows before the script has loaded. */
export const keepLaunchScreen: typeof Phone.keepLaunchScreen = () => {}

export const hideLaunchScreen: typeof Phone.hideLaunchScreen = () => document.getElementById('launch')?.remove()

import { AppState } from 'react-native'
import { deviceEvents } from './deviceEvents'
import type * as Phone from './lifecycle'

export const restartApp: typeof Phone.restartApp = () => window.location.reload()

/** Called when the page becomes visible again, or by the panel's button "return to the app". */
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

/** The launch screen is part of the page, so that it shows before the script has loaded. */
export const keepLaunchScreen: typeof Phone.keepLaunchScreen = () => {}

export const hideLaunchScreen: typeof Phone.hideLaunchScreen = () => document.getElementById('launch')?.remove()

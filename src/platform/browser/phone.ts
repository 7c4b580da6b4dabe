import './mouseSwipe'
import './pastedNumbers'
import './steadyCaret'
import { DeviceEventEmitter, StatusBar, type StatusBarStyle } from 'react-native'
import { deviceEvents } from '../deviceEvents'
import { pressBackKey } from '../hardwareBackKey.web'
import { readHandedOut, watchHandedOut } from './handedOut'
import { hostProcess } from './hostProcess'

let statusBarStyle: StatusBarStyle = 'dark-content'
const statusBarWatchers = new Set<() => void>()

/** The phone that the browser plays, for the page around it and for tests, which find it as `window.phone`. */
export const phone = {
  readHandedOut,
  watchHandedOut,
  pressBackKey,
  /** Sends one of the host's events, such as "on_push_click", to the app. */
  raise: deviceEvents.emit,
  /** The host keeps the newest tap for an app that isn't listening yet. */
  tapNotification(click: object) {
    if (DeviceEventEmitter.listenerCount('on_push_click') > 0) deviceEvents.emit('on_push_click', click)
    else hostProcess.remember('pushClick', JSON.stringify(click))
  },
  restartHost() {
    hostProcess.end()
    window.location.reload()
  },
  statusBarStyle: () => statusBarStyle,
  watchStatusBar(watcher: () => void) {
    statusBarWatchers.add(watcher)
    return () => void statusBarWatchers.delete(watcher)
  },
}

export type Phone = typeof phone

declare global {
  interface Window {
    phone?: Phone
    /** The page around the phone frame waits here for the phone inside. */
    connectPhone?: (phone: Phone) => void
  }
}

window.phone = phone
if (window.parent !== window) window.parent.connectPhone?.(phone)

// A browser has no status bar to set; the phone frame draws one.
StatusBar.setBarStyle = (style) => {
  statusBarStyle = style
  for (const watcher of statusBarWatchers) watcher()
}

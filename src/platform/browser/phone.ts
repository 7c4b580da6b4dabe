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

/** The phone that the browser plays, for the page around it and for tests. Both find it as `window.phone`. */
export const phone = {
  readHandedOut,
  watchHandedOut,
  pressBackKey,
  /** Sends one of the host's events to the app, such as "on_push_click". */
  raise: deviceEvents.emit,
  /** If the app isn't listening yet, the host keeps the newest tap for it. */
  tapNotification(click: object) {
    if (DeviceEventEmitter.listenerCount('on_push_click') > 0) deviceEvents.emit('on_push_click', click)
    else hostProcess.remember('pushClick', JSON.stringify(click))
  },
  restartHost() {
    hostProcess.endWithPage()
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
    /** Set by the page around the phone frame. The phone inside the frame calls it with itself. */
    connectPhone?: (phone: Phone) => void
  }
}

window.phone = phone
if (window.parent !== window) window.parent.connectPhone?.(phone)

// Browsers have no status bar. The phone frame draws one, and needs to know its style.
StatusBar.setBarStyle = (style) => {
  statusBarStyle = style
  for (const watcher of statusBarWatchers) watcher()
}

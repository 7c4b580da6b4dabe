import { handedOut } from './browser/handedOut'
import { hostProcess } from './browser/hostProcess'
import type { BackKeyHandler, HardwareBackKey } from './hardwareBackKey'
import { putKeyboardAway } from './keyboardEvents.web'

/** The listeners for the back key, for which Escape and the browser's Back button stand here. */
let listeners: { handler: BackKeyHandler }[] = []

export const addBackKeyListener: HardwareBackKey['addBackKeyListener'] = (handler) => {
  const listener = { handler }
  listeners = [...listeners, listener]
  return {
    remove() {
      listeners = listeners.filter((other) => other !== listener)
    },
  }
}

export const exitApp: HardwareBackKey['exitApp'] = () => {
  handedOut('exitApp')
  hostProcess.endWithPage()
  // Firefox may keep the page in memory. The app starts anew when the advisor returns to it.
  window.addEventListener('pageshow', () => window.location.reload())
  // Safari would come back to an empty page if "about:blank" followed the app directly.
  const stepBetween = new Blob(['<script>location.replace("about:blank")</script>'], { type: 'text/html' })
  window.location.replace(URL.createObjectURL(stepBetween))
}

export function pressBackKey() {
  const isDealtWith = listeners.toReversed().some(({ handler }) => handler())
  if (!isDealtWith) exitApp()
}

// Listens in the capture phase, since text fields stop the event on its way back up.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing && !putKeyboardAway(document)) pressBackKey()
  },
  { capture: true },
)

// The app always keeps its own newest entry of the browser's history open. The Back button leads to an older one. The app
// then goes forward again, which counts as a press of the back key.
const KEY = 'orvela.backKeyStep'
const stepOf = (state: PopStateEvent['state']): number => state?.[KEY] ?? 0
let newestStep = stepOf(window.history.state)
/** Back passes over entries that were made without a press, and would leave the app. */
let isMadeByPress = false

/**
 * Adds a new entry. Frames leave entries behind when they close, and the next press of Back would only lead through
 * those.
 */
export function standOnNewStep() {
  newestStep += 1
  isMadeByPress = false
  window.history.pushState({ [KEY]: newestStep }, '')
}

if (newestStep === 0) standOnNewStep() // after a reload the entries are still there

window.addEventListener(
  'click',
  ({ isTrusted }) => {
    if (isMadeByPress || !isTrusted) return
    standOnNewStep()
    isMadeByPress = true
  },
  { capture: true },
)

// After a frame has gone back, Safari's `history.state` may still be that of the entry before. Going forward would then
// load the app anew.
window.addEventListener('popstate', ({ state }) => {
  const isOlder = stepOf(state) < newestStep
  if (isOlder && stepOf(window.history.state) === stepOf(state)) return window.history.forward()
  if (isOlder) standOnNewStep()
  pressBackKey()
})

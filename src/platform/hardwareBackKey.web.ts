import { handedOut } from './browser/handedOut'
import { hostProcess } from './browser/hostProcess'
import type { BackKeyHandler, HardwareBackKey } from './hardwareBackKey'
import { putKeyboardAway } from './keyboardEvents.web'

/** Escape and the browser's Back button stand for the phone's back key. */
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
  hostProcess.end()
  window.location.replace('about:blank')
}

export function pressBackKey() {
  const isDealtWith = listeners.toReversed().some(({ handler }) => handler())
  if (!isDealtWith) exitApp()
}

// On its way down to the focused element: text fields keep their keys from coming up again.
window.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing && !putKeyboardAway(document)) pressBackKey()
  },
  { capture: true },
)

// The app always stands on the newest step of its own in the browser's history. Going back lands on an older one, which
// counts as a press and leads forward again.
const KEY = 'orvela.backKeyStep'
const currentStep = (): number => window.history.state?.[KEY] ?? 0
let newestStep = currentStep()

/** Frames leave steps behind when they close; a new one above them keeps the next press from going astray. */
export function standOnNewStep() {
  newestStep += 1
  window.history.pushState({ [KEY]: newestStep }, '')
}

if (newestStep === 0) standOnNewStep() // a reload finds the steps where they were

window.addEventListener('popstate', () => {
  if (currentStep() >= newestStep) return
  window.history.forward()
  pressBackKey()
})

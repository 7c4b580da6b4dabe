import { handedOut } from './browser/handedOut'
import type * as Phone from './haptics'

function vibrate(name: string, pattern: number[]) {
  handedOut('haptic', name)
  // Before the first touch, browsers refuse to vibrate and print a warning.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern)
}

export const hapticSoft: typeof Phone.hapticSoft = () => vibrate('soft', [15])
export const hapticNotificationSuccess: typeof Phone.hapticNotificationSuccess = () => vibrate('success', [40, 100, 40])
export const hapticNotificationWarning: typeof Phone.hapticNotificationWarning = () => vibrate('warning', [50, 100, 50])

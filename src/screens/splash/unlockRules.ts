export type UnlockSettings = {
  isBiometricsOn: boolean
  isEnrolled: boolean
  isGestureOn: boolean
  gesturePassword: string
}

export type UnlockDecision =
  | { kind: 'enter' }
  | { kind: 'unlock'; canUnlockByLocalAuth: boolean; canUnlockByGesture: boolean }
  /** A lock is on, but nothing is left to open it with. */
  | { kind: 'signIn' }

export function unlockDecision(settings: UnlockSettings): UnlockDecision {
  const canUnlockByLocalAuth = settings.isBiometricsOn && settings.isEnrolled
  const canUnlockByGesture = settings.isGestureOn && settings.gesturePassword !== ''
  if (canUnlockByLocalAuth || canUnlockByGesture) return { kind: 'unlock', canUnlockByLocalAuth, canUnlockByGesture }
  return settings.isBiometricsOn ? { kind: 'signIn' } : { kind: 'enter' }
}

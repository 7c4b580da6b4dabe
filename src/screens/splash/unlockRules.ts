export type UnlockSettings = {
  isBiometricsOn: boolean
  isEnrolled: boolean
  isGestureOn: boolean
  gesturePassword: string
}

export type UnlockDecision =
  | { kind: 'enter' }
  | { kind: 'unlock'; canUnlockByLocalAuth: boolean; canUnlockByGesture: boolean }
  /** The lock is on, but there is neither a finger or face nor a pattern to open it. */
  | { kind: 'signIn' }

export function unlockDecision(settings: UnlockSettings): UnlockDecision {
  const canUnlockByLocalAuth = settings.isBiometricsOn && settings.isEnrolled
  const canUnlockByGesture = settings.isGestureOn && settings.gesturePassword !== ''
  if (canUnlockByLocalAuth || canUnlockByGesture) return { kind: 'unlock', canUnlockByLocalAuth, canUnlockByGesture }
  return settings.isBiometricsOn ? { kind: 'signIn' } : { kind: 'enter' }
}

/*
 * Wraps the phone's biometric prompt and turns its answer into flags that screens can test without
 * knowing the codes. authenticateForLogin is the same prompt with a message about signing in. The
 * remaining functions choose a type from the phone's kinds and turn it into wording.
 */
import { type BiometricKind, type BiometricPrompt, biometrics } from '@/platform/biometrics'
import { nativeToast } from '@/platform/host'
import { LocalAuthDesc } from './localAuthDesc'

/** "unknow" until the phone has answered. */
export type LocalAuthType = 'touch-id' | 'face-id' | 'unknow'

export type LocalAuthResult = {
  success: boolean
  /** The phone's own code; empty after a success. */
  error?: string
  cancel: boolean
  lockout: boolean
}

export const LocalAuthConstants = {
  AuthTouch: '请验证已有指纹',
  AuthTouchForLogin: '请验证已有指纹，用于登录',
  Cancel: '取消',
} as const

export const DEFAULT_AUTHENTICATE_OPTIONS: BiometricPrompt = {
  promptMessage: LocalAuthConstants.AuthTouch,
  cancelLabel: LocalAuthConstants.Cancel,
  fallbackLabel: '',
}

/** Rejects only when the phone's service itself breaks down. */
export async function customAuthenticateAsync(options = DEFAULT_AUTHENTICATE_OPTIONS): Promise<LocalAuthResult> {
  const answer = await biometrics.authenticate(options)
  if (answer.success) return { success: true, error: '', cancel: false, lockout: false }
  const { error } = answer
  // Any code containing 'cancel' counts as a cancellation: 'user_cancel' gives cancel true and
  // lockout false. A missing code gives false for both.
  return { success: false, error, cancel: error?.includes('cancel') ?? false, lockout: error === 'lockout' }
}

export function authenticateForLogin(): Promise<LocalAuthResult> {
  return customAuthenticateAsync({
    ...DEFAULT_AUTHENTICATE_OPTIONS,
    promptMessage: LocalAuthConstants.AuthTouchForLogin,
  })
}

/** A fingerprint is preferred on phones that know both. */
export function localAuthTypeOf(kinds: BiometricKind[]): Exclude<LocalAuthType, 'unknow'> {
  // Everything without a fingerprint becomes 'face-id', even an empty list, which is why
  // LocalAuthCell checks the length first.
  return kinds.includes('fingerprint') ? 'touch-id' : 'face-id'
}

export function getAuthTypeDesc(type: LocalAuthType): string {
  if (type === 'touch-id') return LocalAuthDesc.TouchID
  return type === 'face-id' ? LocalAuthDesc.FaceID : LocalAuthDesc.Unkonw
}

/**
 * A type without a name gets no toast, as the sentence would lack its subject.
 */
export function toastLocalAuthLockout({ authType, suffix = '' }: { authType: LocalAuthType; suffix?: string }) {
  const desc = getAuthTypeDesc(authType)
  if (desc) nativeToast(`${desc}已被锁定${suffix}`)
}

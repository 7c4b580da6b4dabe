import * as LocalAuthentication from 'expo-local-authentication'
import { isIOS } from '@/res/device'

export type BiometricKind = 'fingerprint' | 'face'
export type BiometricPrompt = {
  promptMessage: string
  cancelLabel: string
  /** The label of the button for another way in. Without a text there is no such button. */
  fallbackLabel: string
}
/** The error is the phone's code, such as "lockout" or "user_cancel". */
export type BiometricAnswer = { success: true } | { success: false; error?: string }

export type Biometrics = {
  hasHardware(): Promise<boolean>
  /** Iris recognition counts as "face". */
  kinds(): Promise<BiometricKind[]>
  isEnrolled(): Promise<boolean>
  authenticate(prompt: BiometricPrompt): Promise<BiometricAnswer>
}

export const biometrics: Biometrics = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  async kinds() {
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync()
    return types.map((type) => (type === LocalAuthentication.AuthenticationType.FINGERPRINT ? 'fingerprint' : 'face'))
  },
  isEnrolled: LocalAuthentication.isEnrolledAsync,
  // On Android the fallback would be the code of the lock screen, which must not count as a fingerprint.
  authenticate: (prompt) => LocalAuthentication.authenticateAsync({ ...prompt, disableDeviceFallback: !isIOS }),
}

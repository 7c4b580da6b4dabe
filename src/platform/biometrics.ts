import * as LocalAuthentication from 'expo-local-authentication'
import { isIOS } from '@/res/device'

export type BiometricKind = 'fingerprint' | 'face'
export type BiometricPrompt = {
  promptMessage: string
  cancelLabel: string
  /** Empty: no button for another way in. */
  fallbackLabel: string
}
/** The error is the phone's own code, such as "lockout" or "user_cancel". */
export type BiometricAnswer = { success: true } | { success: false; error?: string }

export type Biometrics = {
  hasHardware(): Promise<boolean>
  /** Iris and face recognition both count as "face". */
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
  // Android's fallback is the code of the lock screen, which would count as well as a finger.
  authenticate: (prompt) => LocalAuthentication.authenticateAsync({ ...prompt, disableDeviceFallback: !isIOS }),
}

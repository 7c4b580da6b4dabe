import type { Biometrics } from './biometrics'
import { readDeviceAnswers } from './browser/deviceAnswers'

export const biometrics: Biometrics = {
  hasHardware: async () => readDeviceAnswers().biometricKinds.length > 0,
  kinds: async () => readDeviceAnswers().biometricKinds,
  isEnrolled: async () => readDeviceAnswers().isBiometricEnrolled,
  async authenticate() {
    const { biometricResult } = readDeviceAnswers()
    return biometricResult === 'success' ? { success: true } : { success: false, error: biometricResult }
  },
}

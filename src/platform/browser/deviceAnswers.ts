import type { BiometricKind } from '../biometrics'
import type { DevicePermission, PermissionState } from '../permissions'

/** What the played phone answers when the app asks it; the panel beside it and tests change it. */
export type DeviceAnswers = {
  /** None: a phone without such hardware. */
  biometricKinds: BiometricKind[]
  isBiometricEnrolled: boolean
  /** "success" or the error code of the next authentications, such as "lockout" or "user_cancel". */
  biometricResult: string
  permissions: Record<DevicePermission, PermissionState>
  /** Whether the host calls itself a test build, which opens the developers' screens. */
  isTestBuild: boolean
  /** What the host's last check for a newer version found, as JSON text. */
  versionData: string
}

const usualAnswers: DeviceAnswers = {
  biometricKinds: ['fingerprint'],
  isBiometricEnrolled: true,
  biometricResult: 'success',
  permissions: { camera: 'granted', photoLibrary: 'granted', writeExternalStorage: 'granted' },
  isTestBuild: false,
  versionData: '',
}

// Kept by the browser, so that they hold over a reload and are shared with a panel in another frame.
const KEY = 'orvela.deviceAnswers'

export function readDeviceAnswers(): DeviceAnswers {
  return { ...usualAnswers, ...JSON.parse(localStorage.getItem(KEY) ?? '{}') }
}

export function changeDeviceAnswers(change: Partial<DeviceAnswers>) {
  localStorage.setItem(KEY, JSON.stringify({ ...readDeviceAnswers(), ...change }))
}

import type { BiometricKind } from '../biometrics'
import type { DevicePermission, PermissionState } from '../permissions'

/** The answers of the played phone. The panel beside it and tests can change them. */
export type DeviceAnswers = {
  /** Empty for a phone without such hardware. */
  biometricKinds: BiometricKind[]
  isBiometricEnrolled: boolean
  /** "success" or an error code such as "lockout" or "user_cancel". It applies to all following authentications. */
  biometricResult: string
  permissions: Record<DevicePermission, PermissionState>
  /** Whether the host says that it is a test build, which has the developers' screens. */
  isTestBuild: boolean
  /** The result of the host's last check for a newer version, as JSON text. */
  versionData: string
}

/** The desk draws a phone around the app. A browser alone can't tell whose finger it is, so it has no sensor. */
const isPhoneDrawn = window.parent !== window

const usualAnswers: DeviceAnswers = {
  biometricKinds: isPhoneDrawn ? ['fingerprint'] : [],
  isBiometricEnrolled: isPhoneDrawn,
  biometricResult: 'success',
  permissions: { camera: 'granted', photoLibrary: 'granted', writeExternalStorage: 'granted' },
  isTestBuild: false,
  versionData: '',
}

// Stored in the browser, so that they outlast a reload and are shared with the panel, which is in another frame.
const KEY = 'orvela.deviceAnswers'

const readChanges = (): Partial<DeviceAnswers> => JSON.parse(localStorage.getItem(KEY) ?? '{}')

export const readDeviceAnswers = (): DeviceAnswers => ({ ...usualAnswers, ...readChanges() })

/** Keeps the change alone: the panel's own usual answers are not those of the phone. */
export function changeDeviceAnswers(change: Partial<DeviceAnswers>) {
  localStorage.setItem(KEY, JSON.stringify({ ...readChanges(), ...change }))
}

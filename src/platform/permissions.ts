import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker'
import type { Rationale } from 'react-native'
import { requestCamera } from './cameraPermission'
import { type PermissionState, stateOf } from './permissionState'

export type { PermissionState } from './permissionState'
export type DevicePermission = 'camera' | 'photoLibrary' | 'writeExternalStorage'

export type Permissions = {
  check(permission: DevicePermission): Promise<PermissionState>
  /** Makes the system ask the advisor, if it still may. */
  request(permission: DevicePermission, rationale?: Rationale): Promise<PermissionState>
}

export const permissions: Permissions = {
  async check(permission) {
    // Android saves pictures without this permission and no longer grants it.
    if (permission === 'writeExternalStorage') return 'granted'
    return stateOf(await (permission === 'camera' ? getCameraPermissionsAsync() : getMediaLibraryPermissionsAsync()))
  },
  async request(permission, rationale) {
    if (permission === 'writeExternalStorage') return 'granted'
    return permission === 'camera' ? requestCamera(rationale) : stateOf(await requestMediaLibraryPermissionsAsync())
  },
}

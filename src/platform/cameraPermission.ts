import { requestCameraPermissionsAsync } from 'expo-image-picker'
import type { Rationale } from 'react-native'
import { type PermissionState, stateOf } from './permissionState'

export async function requestCamera(_rationale?: Rationale): Promise<PermissionState> {
  return stateOf(await requestCameraPermissionsAsync())
}

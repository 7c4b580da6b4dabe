import { PermissionsAndroid } from 'react-native'
import type * as Other from './cameraPermission'

/** Android alone explains itself first to an advisor who has refused before. */
export const requestCamera: typeof Other.requestCamera = async (rationale) => {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale)
  return answer === 'never_ask_again' ? 'blocked' : answer
}

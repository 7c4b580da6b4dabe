import { PermissionsAndroid } from 'react-native'
import type * as Other from './cameraPermission'

/** Only Android shows the explanation, to advisors who have refused before. */
export const requestCamera: typeof Other.requestCamera = async (rationale) => {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale)
  return answer === 'never_ask_again' ? 'blocked' : answer
}

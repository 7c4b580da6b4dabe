import { Platform } from 'react-native'
import { type HttpPost, type HttpReply, sendXhr } from './xhr'

export type { HttpPost, HttpReply } from './xhr'

/** `name` is the name of the form's field, and `fileUri` the file's address on the device. */
export type UploadFile = { name: string; fileUri: string; fileName: string; type?: string }

/**
 * In a browser, the one origin through which all servers are reached. Empty on phones, which call each server at its
 * own.
 */
export const pageOrigin: string = ''

export const deviceUserAgent: string = describeDevice()

export function httpPost(post: HttpPost): Promise<HttpReply> {
  return sendXhr({ method: 'POST', ...post })
}

/** For services of other companies, which must not receive the app's cookies, and for which nobody waits long. */
export function httpGet(url: string, headers: Record<string, string> = {}): Promise<HttpReply> {
  return sendXhr({ method: 'GET', url, headers, timeout: 10_000, hasCookies: false })
}

export async function uploadBody(fields: Record<string, string>, files: UploadFile[]): Promise<FormData> {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  for (const { name, fileUri, fileName, type = 'multipart/form-data' } of files) {
    // React Native's form accepts a file by its address. The type of the browser's form doesn't include that.
    const file = { uri: fileUri, name: fileName, type } as unknown as Blob
    form.append(name, file)
  }
  return form
}

function describeDevice(): string {
  if (Platform.OS === 'android') {
    const { Release, Brand, Model } = Platform.constants
    return `Android/${Release} (${Brand} ${Model})`
  }
  return `${Platform.OS === 'ios' ? 'iOS' : Platform.OS}/${Platform.Version}`
}

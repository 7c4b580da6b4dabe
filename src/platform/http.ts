import { Platform } from 'react-native'
import { type HttpPost, type HttpReply, sendXhr } from './xhr'

export type { HttpPost, HttpReply } from './xhr'

/** `name` is the form's field, `fileUri` where the file lies on the device. */
export type UploadFile = { name: string; fileUri: string; fileName: string; type?: string }

/** The origin that all servers are reached through; empty on a phone, which reaches each at its own. */
export const pageOrigin: string = ''

export const deviceUserAgent: string = describeDevice()

export function httpPost(post: HttpPost): Promise<HttpReply> {
  return sendXhr(post)
}

/** For services outside the company, which want no cookie of ours. */
export async function httpGet(url: string, headers: Record<string, string> = {}): Promise<HttpReply> {
  const reply = await fetch(url, { headers, credentials: 'omit' })
  return { status: reply.status, text: await reply.text() }
}

export async function uploadBody(fields: Record<string, string>, files: UploadFile[]): Promise<FormData> {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  for (const { name, fileUri, fileName, type = 'multipart/form-data' } of files) {
    // The phone's form takes a file by its address, which the type of the browser's form doesn't know.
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

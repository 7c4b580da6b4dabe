import { File, Paths } from 'expo-file-system'

export type DownloadOptions = {
  /** Called with the share that has arrived, 0 to 1. */
  onProgress?: (share: number) => void
}

/** Files in the phone's cache, known by their local address. */
export type Files = {
  download(url: string, fileName: string, options?: DownloadOptions): Promise<string>
  /** Reads a file of the phone or of a server. */
  readBytes(uri: string): Promise<Uint8Array<ArrayBuffer>>
  writeTemporary(fileName: string, content: Uint8Array | string): Promise<string>
}

export const files: Files = {
  async download(url, fileName, { onProgress } = {}) {
    const file = await File.downloadFileAsync(url, newFile(fileName), {
      onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress?.(bytesWritten / totalBytes),
    })
    return file.uri
  },
  async readBytes(uri) {
    if (!/^https?:/i.test(uri)) return new File(uri).bytes()
    const copy = await File.downloadFileAsync(uri, newFile('copy'))
    const bytes = await copy.bytes()
    copy.delete()
    return bytes
  },
  async writeTemporary(fileName, content) {
    const file = newFile(fileName)
    file.write(content)
    return file.uri
  },
}

let newest = 0

/** Names come from servers: nothing in them may lead out of the folder, and none may meet a file in use. */
function newFile(name: string) {
  newest += 1
  return new File(Paths.cache, `${Date.now()}-${newest}-${name.replace(/[^\p{L}\p{N}._-]/gu, '_')}`)
}

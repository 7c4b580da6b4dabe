import { fetch } from 'expo/fetch'
import { File, Paths } from 'expo-file-system'

export type DownloadOptions = {
  /** Called with the downloaded share, from 0 to 1. */
  onProgress?: (share: number) => void
}

/** Files in the phone's cache. They are identified by their local address. */
export type Files = {
  download(url: string, fileName: string, options?: DownloadOptions): Promise<string>
  /** Reads a local file, or one from a server. */
  readBytes(uri: string): Promise<Uint8Array<ArrayBuffer>>
  writeTemporary(fileName: string, content: Uint8Array | string): Promise<string>
}

export const files: Files = {
  async download(url, fileName, { onProgress } = {}) {
    // Android refuses addresses with blanks, which `URL` escapes.
    const file = await File.downloadFileAsync(new URL(url).href, newFile(fileName), {
      onProgress: ({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress?.(bytesWritten / totalBytes),
    })
    return file.uri
  },
  async readBytes(uri) {
    if (!/^https?:/i.test(uri)) return new File(uri).bytes()
    // Unlike a download, `fetch` sends the session cookie on Android, too.
    const reply = await fetch(uri)
    if (!reply.ok) throw new Error('下载失败')
    return new Uint8Array(await reply.arrayBuffer())
  },
  async writeTemporary(fileName, content) {
    const file = newFile(fileName)
    file.write(content)
    return file.uri
  },
}

let newest = 0

/**
 * Names come from servers. The characters that could lead out of the folder are replaced, and each file gets a new
 * name.
 */
function newFile(name: string) {
  newest += 1
  return new File(Paths.cache, `${Date.now()}-${newest}-${name.replace(/[^\p{L}\p{N}._-]/gu, '_')}`)
}

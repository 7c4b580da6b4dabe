import type { Files } from './files'

/** In a browser the files are in the page's memory, and have "blob:" addresses. */
export const files: Files = {
  async download(url, _fileName, { onProgress } = {}) {
    const response = await get(url)
    const size = Number(response.headers.get('content-length'))
    const type = response.headers.get('content-type') ?? ''
    const parts: Uint8Array<ArrayBuffer>[] = []
    let arrived = 0
    const reader = response.body?.getReader()
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      parts.push(part.value)
      arrived += part.value.length
      if (size > 0) onProgress?.(Math.min(arrived / size, 1))
    }
    return URL.createObjectURL(new Blob(parts, { type }))
  },
  async readBytes(uri) {
    return new Uint8Array(await (await get(uri)).arrayBuffer())
  },
  async writeTemporary(_fileName, content) {
    return URL.createObjectURL(new Blob([content as BlobPart]))
  },
}

async function get(url: string) {
  const response = await fetch(url)
  if (!response.ok) throw new Error('下载失败')
  return response
}

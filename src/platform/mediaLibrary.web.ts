import { handedOut } from './browser/handedOut'
import type { MediaLibrary } from './mediaLibrary'

/** Browsers have no album, so the file is downloaded. */
export const mediaLibrary: MediaLibrary = {
  async save(uri) {
    const response = await fetch(uri)
    if (!response.ok) throw new Error('保存失败')
    const file = await response.blob()
    const link = document.createElement('a')
    link.href = URL.createObjectURL(file)
    link.download = `orvela-${Date.now()}.${/\w+(?=\+|$)/.exec(file.type)?.[0] ?? 'bin'}`
    link.click()
    handedOut('saveToAlbum', { name: link.download, size: file.size })
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
  },
}

import { getStringAsync } from 'expo-clipboard'
import { handedOut } from './browser/handedOut'
import type { Clipboard } from './clipboard'

let copied = ''

export const clipboard: Clipboard = {
  // Browsers ask the user before a page may read the clipboard. The app reads it without a press, so the question would
  // come as a surprise. Without the permission, only text that was copied in the app is returned.
  read: async () => ((await mayRead()) ? getStringAsync().catch(() => '') : copied),
  async write(text) {
    try {
      await navigator.clipboard.writeText(text)
    } catch {
      if (!copySelected(text)) throw new Error('复制失败')
    }
    copied = text
    handedOut('copy', text)
  },
}

/**
 * The older way, for pages without "https" and browsers inside other apps. The library has it too, but reports success
 * even when the browser refuses.
 */
function copySelected(text: string): boolean {
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

async function mayRead(): Promise<boolean> {
  try {
    const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName })
    return state === 'granted'
  } catch {
    return false // this browser doesn't know the permission
  }
}

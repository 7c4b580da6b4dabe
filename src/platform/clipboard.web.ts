import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { handedOut } from './browser/handedOut'
import type { Clipboard } from './clipboard'

let copied = ''

export const clipboard: Clipboard = {
  // A browser asks the user before a page may read. The app looks at the clipboard by itself, and a question that comes
  // from nowhere would be no help: until the site has the right, only what was copied in the app is there.
  read: async () => ((await mayRead()) ? getStringAsync().catch(() => '') : copied),
  async write(text) {
    if (!(await setStringAsync(text))) throw new Error('复制失败')
    copied = text
    handedOut('copy', text)
  },
}

async function mayRead(): Promise<boolean> {
  try {
    const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName })
    return state === 'granted'
  } catch {
    return false // this browser knows no such right
  }
}

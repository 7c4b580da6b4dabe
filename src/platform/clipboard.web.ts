import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { handedOut } from './browser/handedOut'
import type { Clipboard } from './clipboard'

export const clipboard: Clipboard = {
  read: () => getStringAsync().catch(() => ''),
  async write(text) {
    if (!(await setStringAsync(text))) throw new Error('复制失败')
    handedOut('copy', text)
  },
}

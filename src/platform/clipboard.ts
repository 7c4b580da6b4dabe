import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { onAppActive } from './lifecycle'

export type Clipboard = {
  /** Empty when there is no text or the user doesn't allow the app to read it. */
  read(): Promise<string>
  /** Rejects when the text couldn't be copied. */
  write(text: string): Promise<void>
}

/**
 * The clipboard's text since the last return to the app. iPhones ask "Allow paste?" each time the clipboard is read, so
 * it is read only once after each return. In between, no other app can change it.
 */
let copied: Promise<string> | null = null
onAppActive(() => {
  copied = null
})

export const clipboard: Clipboard = {
  read() {
    copied ??= getStringAsync().catch(() => '')
    return copied
  },
  async write(text) {
    if (!(await setStringAsync(text))) throw new Error('复制失败')
    copied = Promise.resolve(text)
  },
}

import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { onAppActive } from './lifecycle'

export type Clipboard = {
  /** The empty text when there is none or the advisor doesn't allow it to be read. */
  read(): Promise<string>
  /** Rejects when the text was not copied. */
  write(text: string): Promise<void>
}

/**
 * iPhones ask "Allow paste?" at each reading, so that there is one after each return to the app: until then, nothing comes
 * from other apps.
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

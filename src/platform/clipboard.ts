import { getStringAsync, setStringAsync } from 'expo-clipboard'

export type Clipboard = {
  /** The empty text when there is none or the advisor doesn't allow it to be read. */
  read(): Promise<string>
  /** Rejects when the text was not copied. */
  write(text: string): Promise<void>
}

export const clipboard: Clipboard = {
  read: () => getStringAsync().catch(() => ''),
  async write(text) {
    if (!(await setStringAsync(text))) throw new Error('复制失败')
  },
}

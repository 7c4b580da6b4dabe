/** What the stand-in says in the terminal. Never hand it what was sent: that may be a password. */
export const log = {
  info: (text: string) => console.log(text),
  warn: (text: string) => console.warn(`! ${text}`),
  error: (text: string, error: unknown) => console.error(`! ${text}\n`, error),
}

/** The server's messages in the terminal. Never log the content of a request, which may be a password. */
export const log = {
  info: (text: string) => console.log(text),
  warn: (text: string) => console.warn(`! ${text}`),
  error: (text: string, error: unknown) => console.error(`! ${text}\n`, error),
}

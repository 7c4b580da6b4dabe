const isSilent = !__DEV__ || process.env.NODE_ENV === 'test'

/**
 * Writes to the developers' console; release builds write nothing. Never log a password, a token or a person's full
 * phone, card or identity number.
 */
export function logger(tag: string, message: string, data?: unknown) {
  if (isSilent) return
  if (data === undefined) console.log(`[${tag}] ${message}`)
  else console.log(`[${tag}] ${message}`, data)
}

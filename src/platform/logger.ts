const isSilent = !__DEV__ || process.env.NODE_ENV === 'test'

/** For developers; release builds write nothing. Never hand it a password, a token or a full number of a person. */
export function logger(tag: string, message: string, data?: unknown) {
  if (isSilent) return
  if (data === undefined) console.log(`[${tag}] ${message}`)
  else console.log(`[${tag}] ${message}`, data)
}

type Hermes = { getRuntimeProperties?(): Record<string, string | undefined> }

/** The engine that runs the app's script, with its version if it is known. */
export function scriptEngine(): string {
  const hermes = (globalThis as { HermesInternal?: Hermes | null }).HermesInternal
  if (!hermes) return 'JavaScript'
  return `Hermes ${hermes.getRuntimeProperties?.()['OSS Release Version'] ?? ''}`.trim()
}

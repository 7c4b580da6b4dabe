import { getRandomValues } from 'expo-crypto'

/** Bytes from the device's cryptographically secure source. */
export function secureRandom(length: number): Uint8Array {
  return getRandomValues(new Uint8Array(length))
}

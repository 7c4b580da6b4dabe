import { getRandomValues } from 'expo-crypto'

/** Random bytes that nobody can predict. */
export function secureRandom(length: number): Uint8Array {
  return getRandomValues(new Uint8Array(length))
}

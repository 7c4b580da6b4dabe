import { scrypt } from '@noble/hashes/scrypt.js'
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { secureRandom } from './secureRandom'

// The cost of the hash. The phones' script engine is slow: a slow phone needs about a tenth of a second.
const ROUNDS = 256

/** Returns a text that can be stored in place of a password. It differs each time, even for the same password. */
export function hashPassword(password: string): string {
  const salt = bytesToHex(secureRandom(16))
  return `scrypt:${ROUNDS}:${salt}:${hash(password, salt, ROUNDS)}`
}

/** Returns false, too, if the stored text is no such hash. */
export function matchesPasswordHash(stored: string, password: string): boolean {
  const parts = /^scrypt:(\d{3,5}):([0-9a-f]{32}):([0-9a-f]{64})$/.exec(stored)
  return parts !== null && hash(password, parts[2]!, Number(parts[1])) === parts[3]
}

function hash(password: string, salt: string, rounds: number) {
  return bytesToHex(scrypt(utf8ToBytes(password), hexToBytes(salt), { N: rounds, r: 8, p: 1, dkLen: 32 }))
}

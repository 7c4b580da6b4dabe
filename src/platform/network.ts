import { addEventListener, fetch } from '@react-native-community/netinfo'

/** True only when the phone is known to be connected. */
export async function isConnected(): Promise<boolean> {
  return (await fetch()).isConnected === true
}

/** Tells of each change; null when the phone doesn't know. Returns what ends it. */
export function watchConnection(listener: (isConnected: boolean | null) => void): () => void {
  return addEventListener((state) => listener(state.isConnected))
}

import { addEventListener, fetch } from '@react-native-community/netinfo'

/** False also when the phone doesn't know whether it is connected. */
export async function isConnected(): Promise<boolean> {
  return (await fetch()).isConnected === true
}

/** Calls the listener at each change, with null when the phone doesn't know. The returned function ends this. */
export function watchConnection(listener: (isConnected: boolean | null) => void): () => void {
  return addEventListener((state) => listener(state.isConnected))
}

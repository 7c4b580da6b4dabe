import { addEventListener, configure, fetch } from '@react-native-community/netinfo'

// Otherwise iPhones keep asking a server of Google whether there is internet, which the app needn't know.
configure({ reachabilityShouldRun: () => false })

/** False also when the phone doesn't know whether it is connected. */
export async function isConnected(): Promise<boolean> {
  return (await fetch()).isConnected === true
}

/** Calls the listener at each change, with null when the phone doesn't know. The returned function ends this. */
export function watchConnection(listener: (isConnected: boolean | null) => void): () => void {
  return addEventListener((state) => listener(state.isConnected))
}

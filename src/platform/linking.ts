import { Linking } from 'react-native'

export type AppLinking = {
  /** Hands an address ("tel:", another app's scheme, a web page) to the phone. */
  open(url: string): Promise<void>
  /** Opens the app's own page in the phone's settings. */
  openSettings(): Promise<void>
}

export const linking: AppLinking = {
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
}

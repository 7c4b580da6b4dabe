import { Linking } from 'react-native'

export type AppLinking = {
  /** Opens an address outside the app: a phone number ("tel:"), another app or a web page. */
  open(url: string): Promise<void>
  /** Opens the page about this app in the phone's settings. */
  openSettings(): Promise<void>
}

export const linking: AppLinking = {
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
}

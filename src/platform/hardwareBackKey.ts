import { BackHandler } from 'react-native'

/** Returns true when it has dealt with the key; otherwise the next older listener is asked. */
export type BackKeyHandler = () => boolean

export type HardwareBackKey = {
  /** The newest listener is asked first; when none deals with the key, the app is left. */
  addBackKeyListener(handler: BackKeyHandler): { remove(): void }
  exitApp(): void
}

export const addBackKeyListener: HardwareBackKey['addBackKeyListener'] = (handler) =>
  BackHandler.addEventListener('hardwareBackPress', handler)

export const exitApp: HardwareBackKey['exitApp'] = () => BackHandler.exitApp()

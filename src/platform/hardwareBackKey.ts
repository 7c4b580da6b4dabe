import { requireOptionalNativeModule } from 'expo'
import { BackHandler } from 'react-native'
import { isIOS } from '@/res/device'

/** Returns true when it has dealt with the key; otherwise the next older listener is asked. */
export type BackKeyHandler = () => boolean

export type HardwareBackKey = {
  /** The newest listener is asked first; when none deals with the key, the app is left. */
  addBackKeyListener(handler: BackKeyHandler): { remove(): void }
  exitApp(): void
}

export const addBackKeyListener: HardwareBackKey['addBackKeyListener'] = (handler) =>
  BackHandler.addEventListener('hardwareBackPress', handler)

/** Our own native module, in modules/exit-app; the framework ends the app on Android only. */
type ExitModule = { exitApp(): void }

export const exitApp: HardwareBackKey['exitApp'] = () =>
  isIOS ? requireOptionalNativeModule<ExitModule>('ExitApp')?.exitApp() : BackHandler.exitApp()

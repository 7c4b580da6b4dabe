import { requireOptionalNativeModule } from 'expo'
import { BackHandler } from 'react-native'
import { isIOS } from '@/res/device'

/** Returns true when it has handled the key. Otherwise the next older listener is asked. */
export type BackKeyHandler = () => boolean

export type HardwareBackKey = {
  /** The newest listener is asked first. If none handles the key, the app closes. */
  addBackKeyListener(handler: BackKeyHandler): { remove(): void }
  exitApp(): void
}

export const addBackKeyListener: HardwareBackKey['addBackKeyListener'] = (handler) =>
  BackHandler.addEventListener('hardwareBackPress', handler)

/** The app's own native module in modules/exit-app. The framework can end the app only on Android. */
type ExitModule = { exitApp(): void }

export const exitApp: HardwareBackKey['exitApp'] = () =>
  isIOS ? requireOptionalNativeModule<ExitModule>('ExitApp')?.exitApp() : BackHandler.exitApp()

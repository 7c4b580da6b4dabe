import {
  DeviceEventEmitter,
  findNodeHandle,
  NativeEventEmitter,
  type NativeModule,
  type TurboModule,
  TurboModuleRegistry,
} from 'react-native'
import { isIOS } from '@/res/device'

export type AppInfo = {
  atTest: boolean
  appVersion: string
  bundleVersion: string
  bundleCode: string
  basicBundleVersion: string
}
/** `versionData` is JSON text, as the host received it from its server. */
export type CheckVersionNews = { versionData?: string } | null
export type PushClick = { customContent?: string }

/**
 * The module that the host application supplies. Some hosts lack the methods that are marked as optional. The app works
 * without them.
 */
export interface HostModule extends TurboModule {
  toast(options: { message: string; androidLong: boolean; delay: number }): void
  getAppInfo(options: object): Promise<AppInfo>
  getAuthFlag?(options: object): Promise<{ value?: string | null } | null>
  setAuthFlag?(options: { value: string }): Promise<void>
  checkVersion?(options: object): Promise<string | null>
  getCheckVersionData(options: object): Promise<CheckVersionNews>
  getPushToken(options: object): Promise<{ token: string }>
  getPushClick(options: object): Promise<PushClick | null>
  onLogin?(user: { userId: string; loginName?: string }): Promise<void>
  onLogout?(options: object): Promise<void>
  saveCookie(): Promise<void>
  deleteCookie(): Promise<void>
  captureWholeWebView(view: unknown, options: { quality: number }): Promise<string>
  downloadPreviewFile(options: { uri: string }): Promise<unknown>
  configIQKeyboard(options: { enable: '0' | '1'; distance: string }): void
}

export type HostDoor = {
  module: HostModule
  on<Payload>(event: string, handler: (payload: Payload) => void): { remove(): void }
}

const orvela = TurboModuleRegistry.getEnforcing<HostModule & NativeModule>('Orvela')

export const host: HostDoor = {
  module: orvela,
  on: (event, handler) => (isIOS ? new NativeEventEmitter(orvela) : DeviceEventEmitter).addListener(event, handler),
}

/** The number by which the host identifies the view. */
export const viewHandle = (view: unknown): unknown => findNodeHandle(view as Parameters<typeof findNodeHandle>[0])

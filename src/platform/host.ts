import { isIOS } from '@/res/device'
import { type AppInfo, type CheckVersionNews, host, type PushClick, viewHandle } from './hostModule'
import { dismissAppLoading, showAppLoading } from './overlay'

export enum CheckVersionUpgradeFlag {
  None = 0,
  /** An update is available. */
  Need = 1,
  /** The update must be installed. */
  Force = 2,
}

export type FocusPopup = { type?: string; actionBehavior?: string; actionValue?: string; actionExtraJson?: string }

const SHORT_TOAST = 3
const LONG_TOAST = 4

export function nativeToast(message: string, { long = false } = {}) {
  host.module.toast({ message, androidLong: long, delay: long ? LONG_TOAST : SHORT_TOAST })
}

export async function nativeGetAppInfo(): Promise<AppInfo> {
  return host.module.getAppInfo({})
}

/** "logined" or "unlogin", or "unkonwn" when the host doesn't answer. */
export async function nativeGetAuthFlag(): Promise<string> {
  const flag = await quietly(() => host.module.getAuthFlag?.({}))
  return flag?.value || 'unkonwn'
}

export async function nativeSetAuthFlag(flag: string): Promise<void> {
  await quietly(() => host.module.setAuthFlag?.({ value: flag }))
}

/** Starts a new check and returns its result as JSON text. The result is empty if the host can't check. */
export async function nativeCheckVersion(): Promise<string | null | undefined> {
  if (isIOS) throw new Error('Support Android only')
  return host.module.checkVersion?.({})
}

export async function nativeGetCheckVersionData(): Promise<CheckVersionNews> {
  return host.module.getCheckVersionData({})
}

export async function nativeGetPushToken(): Promise<{ token: string }> {
  return host.module.getPushToken({})
}

/** The notification that opened the app when it was tapped, or null. */
export async function nativeGetPushClick(): Promise<PushClick | null> {
  return host.module.getPushClick({})
}

export async function nativeOnLogin({ userId, loginName }: { userId: string; loginName?: string }): Promise<void> {
  await quietly(() => host.module.onLogin?.({ userId, loginName }))
}

export async function nativeOnLogout(): Promise<void> {
  await quietly(() => host.module.onLogout?.({}))
}

export async function nativeSaveCookie(): Promise<void> {
  if (isIOS) await quietly(() => host.module.saveCookie())
}

export async function nativeDeleteCookie(): Promise<void> {
  if (isIOS) await quietly(() => host.module.deleteCookie())
}

/**
 * Draws a whole web page, including the parts that are scrolled out of sight, into a picture file, and returns its
 * address.
 */
export async function nativeCaptureWholeWebView(view: unknown, options: { quality: number }): Promise<string> {
  const path = await host.module.captureWholeWebView(viewHandle(view), options)
  return isIOS || /^\w+:/.test(path) ? path : `file://${path}`
}

export async function nativeDownloadPreviewFile({ uri }: { uri: string }): Promise<unknown> {
  if (!isIOS) return host.module.downloadPreviewFile({ uri })
  showAppLoading({ message: '下载中..' })
  try {
    return await host.module.downloadPreviewFile({ uri })
  } finally {
    dismissAppLoading()
  }
}

/** The same for a press. The host shows the preview or an error message. */
export function previewInHost(uri: string) {
  nativeDownloadPreviewFile({ uri }).catch(() => {})
}

/** Keeps text fields at this distance above the keyboard, in points. */
export function configIQKeyboard(options: { enable: '0' | '1'; distance: string }) {
  if (isIOS) host.module.configIQKeyboard(options)
}

export const addCheckVersionListener = (handler: (news: CheckVersionNews) => void) =>
  host.on('on_check_version', handler)
export const addPushClickListener = (handler: (click: PushClick) => void) => host.on('on_push_click', handler)
export const addSensorsFocusPopupListener = (handler: (popup: FocusPopup | null) => void) =>
  host.on('on_sensors_focus_popup', handler)

/** Ignores errors of calls that only inform the host. They must never stop the app. */
async function quietly<Result>(call: () => Promise<Result> | undefined): Promise<Result | undefined> {
  try {
    return await call()
  } catch {
    return undefined
  }
}

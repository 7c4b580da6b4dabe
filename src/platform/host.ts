import { isIOS } from '@/res/device'
import { type AppInfo, type CheckVersionNews, host, type PushClick, viewHandle } from './hostModule'
import { dismissAppLoading, showAppLoading } from './overlay'

export enum CheckVersionUpgradeFlag {
  None = 0,
  /** An update is offered. */
  Need = 1,
  /** An update is required. */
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

/** "logined" or "unlogin", and "unkonwn" when the host doesn't say. */
export async function nativeGetAuthFlag(): Promise<string> {
  const flag = await quietly(() => host.module.getAuthFlag?.({}))
  return flag?.value || 'unkonwn'
}

export async function nativeSetAuthFlag(flag: string): Promise<void> {
  await quietly(() => host.module.setAuthFlag?.({ value: flag }))
}

/** A fresh check, as JSON text; nothing from a host that can't check. */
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

/** The notification whose tap opened the app, if one did. */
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

/** Draws all of a web page, the hidden part too, into a picture and gives its local address. */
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

/** The same for a press. The host shows the preview, or says why it can't. */
export function previewInHost(uri: string) {
  nativeDownloadPreviewFile({ uri }).catch(() => {})
}

/** Keeps the keyboard clear of text fields by that many points. */
export function configIQKeyboard(options: { enable: '0' | '1'; distance: string }) {
  if (isIOS) host.module.configIQKeyboard(options)
}

export const addCheckVersionListener = (handler: (news: CheckVersionNews) => void) =>
  host.on('on_check_version', handler)
export const addPushClickListener = (handler: (click: PushClick) => void) => host.on('on_push_click', handler)
export const addSensorsFocusPopupListener = (handler: (popup: FocusPopup | null) => void) =>
  host.on('on_sensors_focus_popup', handler)

/** What the app only tells the host must never stop the app. */
async function quietly<Result>(call: () => Promise<Result> | undefined): Promise<Result | undefined> {
  try {
    return await call()
  } catch {
    return undefined
  }
}

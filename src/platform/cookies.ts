import { type TurboModule, TurboModuleRegistry } from 'react-native'

/** The jar that requests, pictures and web pages share. The servers fill it; nobody here sets a cookie. */
export type Cookies = {
  /** The session of the given server, or null without one. */
  readSid(domain: string): Promise<string | null>
  clear(): Promise<void>
}

/** The native module of @preeternal/react-native-cookie-manager. */
interface CookieManager extends TurboModule {
  getCookies(url: string, isOfWebView: boolean): Promise<Record<string, { value: string }>>
  clearAllStores(): Promise<boolean>
}

const manager = () => TurboModuleRegistry.getEnforcing<CookieManager>('CookieManager')

export const cookies: Cookies = {
  readSid: async (domain) => (await manager().getCookies(domain, false)).sid?.value || null,
  clear: async () => void (await manager().clearAllStores()),
}

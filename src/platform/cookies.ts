import { type TurboModule, TurboModuleRegistry } from 'react-native'

/** The cookies that requests, pictures and web pages share. Only the servers set them. */
export type Cookies = {
  /** The id of the session with the given server, or null. */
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

import { NativeModules } from 'react-native'

type Properties = Record<string, string | undefined>

export type AnalyticsModule = {
  track(eventName: string, properties: Properties): void
  login(loginId: string): void
  /** Adds the properties to every later event. */
  registerSuperProperties(properties: Properties): void
  getAnonymousId(): Promise<string>
}

/** Undefined when the host app was built without analytics. */
export const analyticsModule: AnalyticsModule | undefined = NativeModules.Analytics

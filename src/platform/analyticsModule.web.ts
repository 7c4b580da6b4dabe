import type { AnalyticsModule } from './analyticsModule'
import { handedOut } from './browser/handedOut'

const KEY = 'orvela.anonymousId'
let superProperties = {}

export const analyticsModule: AnalyticsModule | undefined = {
  track: (event, properties) =>
    handedOut('analytics.track', { event, properties: { ...superProperties, ...properties } }),
  login: (loginId) => handedOut('analytics.login', loginId),
  registerSuperProperties(properties) {
    superProperties = { ...superProperties, ...properties }
  },
  async getAnonymousId() {
    const id = localStorage.getItem(KEY) ?? `browser-${Date.now().toString(36)}`
    localStorage.setItem(KEY, id)
    return id
  },
}

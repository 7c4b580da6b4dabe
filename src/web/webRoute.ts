import { type Navigation, pushToScreen, replaceToScreen } from '@/core/navigation'

export type WebRouteParams = {
  uri?: string
  /** A page given as text in place of an address. */
  html?: string
  source?: object
  title?: string
  action?: string
  extraOptions?: object
}

// The analytics SDK would count the page as a view of its own.
const UNCOUNTED = { sensorsdataparams: { SAIgnoreViewScreen: true } }

export function pushToWebScreen(navigation: Navigation, params: WebRouteParams) {
  pushToScreen(navigation, 'Web', { ...params, ...UNCOUNTED })
}

export function replaceToWebScreen(navigation: Navigation, params: WebRouteParams) {
  replaceToScreen(navigation, 'Web', { ...params, ...UNCOUNTED })
}

import { type Area, ok } from '../area'

/** What the app asks for by itself while it starts. */
export const area: Area = {
  rest: {
    /** Without a banner the app opens with its own picture. */
    '/wd/banner/getOpeningViewBanner': () => ok(null),
    '/tpns/saveToken': () => ok(),
  },
}

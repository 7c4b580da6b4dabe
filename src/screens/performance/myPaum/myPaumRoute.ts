import { type Navigation, pushToScreen } from '@/core/navigation'
import type { FapScoreMonth } from '@/core/requests/assessment'

export const MY_PAUM = 'MyPaum'

/** Months that are known already; the screen loads them otherwise. */
export type MyPaumParams = { defultList?: FapScoreMonth[] }

export function pushToMyPaumScreen(navigation: Navigation, params: MyPaumParams) {
  pushToScreen(navigation, MY_PAUM, params)
}

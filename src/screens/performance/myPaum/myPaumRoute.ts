import { pushTo } from '@/core/navigation'
import type { FapScoreMonth } from '@/core/requests/assessment'

export const MY_PAUM = 'MyPaum'

/** Months that the caller has loaded already. Without them the screen loads its own. */
export type MyPaumParams = { defultList?: FapScoreMonth[] }

export const pushToMyPaumScreen = pushTo<MyPaumParams>(MY_PAUM)

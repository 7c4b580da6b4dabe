import { pushTo } from '@/core/navigation'
import type { FapScoreMonth } from '@/core/requests/assessment'

export const MY_PAUM = 'MyPaum'

/** Months that are known already; the screen loads them otherwise. */
export type MyPaumParams = { defultList?: FapScoreMonth[] }

export const pushToMyPaumScreen = pushTo<MyPaumParams>(MY_PAUM)

/*
 * Names the papers screen and types what its opener takes.
 */
import { pushTo } from '@/core/navigation'

export const PAPERS = 'Papers'

export type PapersParams = { type: 'morning' }

export const pushToPapersScreen = pushTo<PapersParams>(PAPERS)

/*
 * Holds the route name of the summary screen and the typed way to open it.
 */
import { pushTo } from '@/core/navigation'

export const MANAGE_SUMMARY = 'ManageSummary'

/**
 * Without `wantSee` the screen shows weeks.
 */
export type ManageSummaryParams = { wantSee?: 'week' | 'month' }

export const pushToManageSummaryScreen = pushTo<ManageSummaryParams | undefined>(MANAGE_SUMMARY)

import { type Navigation, pushToScreen } from '@/core/navigation'

export const MANAGE_SUMMARY = 'ManageSummary'

export type ManageSummaryParams = { wantSee?: 'week' | 'month' }

export function pushToManageSummaryScreen(navigation: Navigation, params?: ManageSummaryParams) {
  pushToScreen(navigation, MANAGE_SUMMARY, params)
}

import { type Navigation, pushToScreen } from '@/core/navigation'

export const VISITOR_ANALYSIS = 'VisitorAnalysis'

/** Tab 0 lists the visitors, tab 1 shows the statistics. */
export type VisitorAnalysisParams = { tabIndex?: 0 | 1 }

export function pushToVisitorAnalysisScreen(navigation: Navigation, params: VisitorAnalysisParams = {}) {
  pushToScreen(navigation, VISITOR_ANALYSIS, params)
}

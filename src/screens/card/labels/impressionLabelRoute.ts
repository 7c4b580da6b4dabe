import { type Navigation, pushToScreen } from '@/core/navigation'

export const IMPRESSION_LABEL = 'ImpressionLabel'

export function pushToImpressionLabelScreen(navigation: Navigation) {
  pushToScreen(navigation, IMPRESSION_LABEL)
}

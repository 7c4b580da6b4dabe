import { type Navigation, pushToScreen } from '@/core/navigation'

export const IMPRESSION_LABEL = 'ImpressionLabel'

export type ImpressionLabelParams = {
  /** The labels on the card now. */
  defaultImpression?: { LABLE_NAME: string }[]
  onUpdateImpression?: () => void
}

export function pushToImpressionLabelScreen(navigation: Navigation, params: ImpressionLabelParams) {
  pushToScreen(navigation, IMPRESSION_LABEL, params)
}

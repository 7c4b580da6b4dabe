import { pushTo } from '@/core/navigation'

export const IMPRESSION_LABEL = 'ImpressionLabel'
export const pushToImpressionLabelScreen = pushTo(IMPRESSION_LABEL)

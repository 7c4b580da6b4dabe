import { pushTo } from '@/core/navigation'

export const PERFORMANCE = 'Performance'

export const pushToPerfromanceScreen = pushTo(PERFORMANCE)

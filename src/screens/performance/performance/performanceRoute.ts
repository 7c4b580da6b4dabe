import { pushTo } from '@/core/navigation'

export const PERFORMANCE = 'Performance'

/** Opens the advisor's own performance. */
export const pushToPerfromanceScreen = pushTo(PERFORMANCE)

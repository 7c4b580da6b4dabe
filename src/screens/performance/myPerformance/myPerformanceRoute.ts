import { pushTo } from '@/core/navigation'

export const MY_PERFORMANCE = 'MyPerformance'
export const pushToMyPerformanceScreen = pushTo(MY_PERFORMANCE)

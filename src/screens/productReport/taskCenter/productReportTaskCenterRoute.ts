import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRODUCT_REPORT_TASK_CENTER = 'ProductReportTaskCenter'

export function pushToProductReportTaskCenterScreen(navigation: Navigation) {
  pushToScreen(navigation, PRODUCT_REPORT_TASK_CENTER)
}

/*
 * Names the task center's route and gives callers a function to open it.
 */
import { pushTo } from '@/core/navigation'

export const PRODUCT_REPORT_TASK_CENTER = 'ProductReportTaskCenter'
export const pushToProductReportTaskCenterScreen = pushTo(PRODUCT_REPORT_TASK_CENTER)

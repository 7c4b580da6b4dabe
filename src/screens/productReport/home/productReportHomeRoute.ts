import { type Navigation, pushToScreen } from '@/core/navigation'

export const PRODUCT_REPORT_HOME = 'ProductReportHome'

export function pushToProductReportHomeScreen(navigation: Navigation) {
  pushToScreen(navigation, PRODUCT_REPORT_HOME)
}

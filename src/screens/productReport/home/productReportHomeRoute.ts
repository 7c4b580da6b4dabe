import { pushTo } from '@/core/navigation'

export const PRODUCT_REPORT_HOME = 'ProductReportHome'
export const pushToProductReportHomeScreen = pushTo(PRODUCT_REPORT_HOME)

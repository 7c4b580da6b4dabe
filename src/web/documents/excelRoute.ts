import { type Navigation, pushToScreen } from '@/core/navigation'

export const EXCEL = 'Excel'

export type ExcelRouteParams = { title?: string; fileUri: string }

export function pushToExcelScreen(navigation: Navigation, params: ExcelRouteParams) {
  pushToScreen(navigation, EXCEL, params)
}

/*
 * Defines the workbook screen's route name, its parameters and the typed function that opens it.
 */
import { pushTo } from '@/core/navigation'

export const EXCEL = 'Excel'

export type ExcelRouteParams = { title?: string; fileUri: string }

export const pushToExcelScreen = pushTo<ExcelRouteParams>(EXCEL)

import { type Navigation, pushToScreen } from '@/core/navigation'

export const PDF = 'PDF'

/** `fileUri` is a web address or the path of a file on the phone. */
export type PDFRouteParams = { title?: string; fileUri: string }

export function pushToPDFScreen(navigation: Navigation, params: PDFRouteParams) {
  pushToScreen(navigation, PDF, params)
}

import { pushTo } from '@/core/navigation'

export const PDF = 'PDF'

/** `fileUri` is a web address or the path of a file on the phone. */
export type PDFRouteParams = { title?: string; fileUri: string }

/** Such files open here, because Android's web view can't show them. */
export const isPdf = (address: string) => /\.(pdf|PDF)$/.test(address)

export const pushToPDFScreen = pushTo<PDFRouteParams>(PDF)

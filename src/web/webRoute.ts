import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { type Navigation, pushToScreen, replaceToScreen, UNCOUNTED_VIEW } from '@/core/navigation'
import type { WebSource } from '@/platform/WebPage.types'
import { isPdf, PDF, type PDFRouteParams } from './documents/pdfRoute'

export const WEB = 'Web'

export type WebRouteParams = {
  uri?: string
  /** The content of a page that has no address. */
  html?: string
  source?: WebSource
  /** Shown until the page has a title of its own. */
  title?: string
  /** The buttons of the title bar, by the address of their page. */
  action?: Record<string, TitleBarButtonProps[]>
  extraOptions?: WebExtraOptions
}

/** `holdAnalysisUrl` is the page to open again after the partner's authorisation has been renewed. */
export type WebExtraOptions = { holdAnalysisUrl?: string }

export function pushToWebScreen(navigation: Navigation, params: WebRouteParams) {
  pushToScreen(navigation, ...screenFor(params))
}

export function replaceToWebScreen(navigation: Navigation, params: WebRouteParams) {
  replaceToScreen(navigation, ...screenFor(params))
}

/** Banners, notifications and links may also lead to a document. */
function screenFor(params: WebRouteParams): [name: string, params: object] {
  const fileUri = params.uri?.trim() ?? ''
  if (isPdf(fileUri)) return [PDF, { fileUri, title: params.title } satisfies PDFRouteParams]
  return [WEB, { ...params, ...UNCOUNTED_VIEW }]
}

import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { type Navigation, pushToScreen, replaceToScreen, UNCOUNTED_VIEW } from '@/core/navigation'
import type { WebSource } from '@/platform/WebPage.types'
import { isPdf, PDF, type PDFRouteParams } from './documents/pdfRoute'

export const WEB = 'Web'

export type WebRouteParams = {
  uri?: string
  /** A page given as text in place of an address. */
  html?: string
  source?: WebSource
  /** Shown until the page has a title of its own. */
  title?: string
  /** Buttons of the title bar, by the address of the page that they belong to. */
  action?: Record<string, TitleBarButtonProps[]>
  extraOptions?: WebExtraOptions
}

/** `holdAnalysisUrl`: the page that opens again once the partner's authorisation has been refreshed. */
export type WebExtraOptions = { holdAnalysisUrl?: string }

export function pushToWebScreen(navigation: Navigation, params: WebRouteParams) {
  pushToScreen(navigation, ...screenFor(params))
}

export function replaceToWebScreen(navigation: Navigation, params: WebRouteParams) {
  replaceToScreen(navigation, ...screenFor(params))
}

/** Banners, notifications and links may lead straight to a document. */
function screenFor(params: WebRouteParams): [name: string, params: object] {
  const fileUri = params.uri?.trim() ?? ''
  if (isPdf(fileUri)) return [PDF, { fileUri, title: params.title } satisfies PDFRouteParams]
  return [WEB, { ...params, ...UNCOUNTED_VIEW }]
}

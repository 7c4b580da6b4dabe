import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type WebSource = { uri: string } | { html: string; baseUrl?: string }

/** Where the page is now. */
export type WebPageState = { url: string; title: string; canGoBack: boolean }

/** A text that the page posted, and the origin ("https://host") of the page or frame that posted it. */
export type WebPageMessage = WebPageState & { data: string; origin: string }

export type WebPageHandle = {
  /** Runs a script in the page's main frame. */
  runScript(script: string): void
  reload(): void
  /** One page back in the page's own history. */
  goBack(): void
}

export type WebPageProps = {
  ref?: Ref<WebPageHandle>
  source: WebSource
  style?: StyleProp<ViewStyle>
  /** For pages that are only to be read: neither their scripts run nor ours. */
  disableScripts?: boolean
  showsHorizontalScrollIndicator?: boolean
  /** Runs in the main frame each time a page has loaded. */
  scriptAfterLoad?: string
  /** Runs in the main frame before a page's own scripts. */
  scriptBeforeContent?: string
  /** Added to the end of the web view's own user agent, with its leading blank. */
  userAgentName?: string
  /**
   * Asked before the page goes to another web address; false leaves it where it is. Addresses of other kinds ("tel:")
   * are not asked about: they go to the phone.
   */
  shouldOpen?: (request: { url: string; title: string }) => boolean
  onMessage?: (message: WebPageMessage) => void
  onLoadStart?: (state: WebPageState) => void
  /** From 0 to 1. */
  onLoadProgress?: (state: WebPageState, progress: number) => void
  /** The page has loaded, or has moved within itself, as pages do whose routes stand behind the "#". */
  onLoad?: (state: WebPageState) => void
  /** Loading has ended, well or badly. */
  onLoadEnd?: (state: WebPageState) => void
}

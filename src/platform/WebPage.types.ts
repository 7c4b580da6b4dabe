import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type WebSource = { uri: string } | { html: string; baseUrl?: string }

export type WebPageState = { url: string; title: string; canGoBack: boolean }

/**
 * `data` is the text that the page posted, `origin` that of the page or frame which posted it, such as "https://host".
 */
export type WebPageMessage = WebPageState & { data: string; origin: string }

export type WebPageHandle = {
  /** Runs a script in the page's main frame. */
  runScript(script: string): void
  reload(): void
  /** Goes one page back in the web view's own history. */
  goBack(): void
}

export type WebPageProps = {
  ref?: Ref<WebPageHandle>
  source: WebSource
  style?: StyleProp<ViewStyle>
  /** For pages that are only to be read. Neither their own scripts run nor the app's. */
  disableScripts?: boolean
  showsHorizontalScrollIndicator?: boolean
  /** Runs in the main frame each time a page has loaded. */
  scriptAfterLoad?: string
  /** Runs in the main frame before a page's own scripts. */
  scriptBeforeContent?: string
  /** Added to the end of the web view's user agent. Begins with a blank. */
  userAgentName?: string
  /**
   * Called before the page goes to another web address; false keeps it where it is. Addresses of other kinds ("tel:")
   * are passed to the phone without a call.
   */
  shouldOpen?: (request: { url: string; title: string }) => boolean
  onMessage?: (message: WebPageMessage) => void
  onLoadStart?: (state: WebPageState) => void
  /** From 0 to 1. */
  onLoadProgress?: (state: WebPageState, progress: number) => void
  /**
   * Called when the page has loaded. Also called when only the part after the "#" has changed, by which some pages show
   * other content.
   */
  onLoad?: (state: WebPageState) => void
  /** Called when loading has ended, also after an error. */
  onLoadEnd?: (state: WebPageState) => void
}

import type { RefObject } from 'react'
import type { ScrollView } from '@/components/basics'
import type { PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import type { FilePreviewerHandle } from '@/components/media/FilePreviewer'
import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import type { Navigation } from '@/core/navigation'
import type { User } from '@/core/session/userRecord'
import type { WebPageHandle, WebPageMessage } from '@/platform/WebPage.types'
import type { WebExtraOptions } from '../webRoute'

/** What a page that calls into the app may make use of. */
export type WebScreenContext = {
  navigation: Navigation
  extraOptions?: WebExtraOptions
  userInfo: User | null
  /** Holds the web page; a picture is taken of all of it. */
  scrollViewRef: RefObject<ScrollView | null>
  webViewRef: RefObject<WebPageHandle | null>
  shareModalRef: RefObject<ShareModalHandle | null>
  photoActionSheetRef: RefObject<PhotoActionSheetHandle | null>
  filePreviewerRef: RefObject<FilePreviewerHandle | null>
  setTitleBarActions: (buttons: TitleBarButtonProps[]) => void
}

/** One message: from where it came, what it carries and what the screen offers. */
export type BridgeContext = WebPageMessage & WebScreenContext & { actionParams: unknown }

export type BridgeMessage = { action: string; params?: unknown }

/** Null for what is no message of a page's bridge. */
export function readBridgeMessage(text: string): BridgeMessage | null {
  try {
    const message: unknown = JSON.parse(text)
    return typeof message === 'object' && message && 'action' in message ? (message as BridgeMessage) : null
  } catch {
    return null
  }
}

/** Many functions of the bridge take a record as JSON text. Throws when it is none. */
export function readJsonParams<Params>(params: unknown): Params {
  return JSON.parse(String(params)) as Params
}

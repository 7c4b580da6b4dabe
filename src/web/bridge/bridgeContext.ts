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

/** The parts of the screen that the functions of the bridge use. */
export type WebScreenContext = {
  navigation: Navigation
  extraOptions?: WebExtraOptions
  userInfo: User | null
  /** Contains the web page. A saved picture shows all of it. */
  scrollViewRef: RefObject<ScrollView | null>
  webViewRef: RefObject<WebPageHandle | null>
  shareModalRef: RefObject<ShareModalHandle | null>
  photoActionSheetRef: RefObject<PhotoActionSheetHandle | null>
  filePreviewerRef: RefObject<FilePreviewerHandle | null>
  /** False once the browser has gone on to another page, which must not get this one's answers. */
  isStillThere: () => boolean
  setTitleBarActions: (buttons: TitleBarButtonProps[]) => void
}

/** A message with its page, its parameters and the parts of the screen. */
export type BridgeContext = WebPageMessage & WebScreenContext & { actionParams: unknown }

export type BridgeMessage = { action: string; params?: unknown }

/** Null if the text isn't a message of the bridge. */
export function readBridgeMessage(text: string): BridgeMessage | null {
  try {
    const message: unknown = JSON.parse(text)
    return typeof message === 'object' && message && 'action' in message ? (message as BridgeMessage) : null
  } catch {
    return null
  }
}

/** Many functions get their parameters as a JSON text. Throws if it isn't valid. */
export function readJsonParams<Params>(params: unknown): Params {
  return JSON.parse(String(params)) as Params
}

import type { Navigation } from '@/core/navigation'
import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { clipboard } from '@/platform/clipboard'
import { logger } from '@/platform/logger'
import { dismissAppElement, showAppElement } from '@/platform/overlay'
import { isArticleLink } from '@/screens/acquisition/shareAssistant/articleLink'
import { pushToShareArticleWeb } from '@/web/fixedPages'
import { ClipboardPopup } from './ClipboardPopup'

const key = StorageKeys.LastHandledWxBoardUrl

/** Offers to preview an article whose link the advisor has copied; each link once. */
export async function handleClipBoard(navigation: Navigation) {
  const text = await clipboard.read()
  if (!isArticleLink(text) || (await getStorageItem({ key, defaultValue: '' })) === text) return
  const ignore = (error: unknown) => logger('Home', 'clipboard', error)
  setStorageItem({ key, value: text }).catch(ignore)
  const preview = () => {
    clipboard.write('').catch(ignore)
    dismissAppElement()
    pushToShareArticleWeb(navigation, { shareUrl: text })
  }
  showAppElement({
    element: <ClipboardPopup content={text} onPressPreview={preview} onPressDismiss={dismissAppElement} />,
    opacity: 0.6,
    dissmissOnBackdropPress: true,
  })
}

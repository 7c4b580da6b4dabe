import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import type { AcquisitionArticle } from '@/core/requests/guestArticles'
import { handleClipboardShareOnPress } from '../sharing/handleClipboardShareOnPress'

type Article = Pick<AcquisitionArticle, 'articleId' | 'articleTitle' | 'articleVerbalTrick'>

export const shareArticle = (
  sheet: ShareModalHandle | null,
  { articleId: id, articleTitle: title, articleVerbalTrick: clipboardText }: Article,
  trackTitle: string,
) => handleClipboardShareOnPress(sheet, { kind: 'article', id, title, clipboardText, trackTitle })

import type { Navigation } from '@/core/navigation'
import { materials, NewspaperType } from '@/core/requests/materials'
import { escapeUrlValue } from '@/platform/urls'
import { pushToPersonalCardScreen } from '@/screens/card/card/personalCardRoute'
import { pushToWebWithPathAndParams } from '@/web/fixedPages'
import { pushToGuestArticleDetailScreen } from '../guestArticles/guestArticleDetailRoute'
import { pushToGuestVideoDetailScreen } from '../guestVideos/guestVideoDetailRoute'

type PassedOn = {
  type: number | null
  id: string
  /** Set for articles from outside the company. */
  articleUrl?: string
}

/** Opens shared content. Plans can't be opened here, only from their customers, nor can broadcasts, which are over. */
export function openMaterial(navigation: Navigation, { type, id, articleUrl }: PassedOn) {
  if (type === NewspaperType.PersonalCard) return pushToPersonalCardScreen(navigation)
  if (type === NewspaperType.Video) return pushToGuestVideoDetailScreen(navigation, { videoId: id })
  if (type === NewspaperType.Article) return pushToGuestArticleDetailScreen(navigation, { articleId: id })
  const page = materials[type ?? 0]?.page
  if (!page) return
  const [name, title] = page
  // The page takes everything up to the end as the article's address, so that isn't encoded.
  const article = articleUrl ? `&shareUrl=${articleUrl}` : ''
  const pathAndParams = `/shop/${name}?app=1&id=${escapeUrlValue(id)}${article}`
  pushToWebWithPathAndParams(navigation, { pathAndParams, title })
}

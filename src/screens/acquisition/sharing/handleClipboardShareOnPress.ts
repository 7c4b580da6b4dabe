import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { serverUrl } from '@/components/serverUrl'
import { act } from '@/core/act'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { NewspaperType } from '@/core/requests/materials'
import { getShareId } from '@/core/requests/shareId'
import { getUser } from '@/core/session/user'
import { clipboard } from '@/platform/clipboard'
import { trackContentShareEvent } from '@/platform/trackers'
import { escapeUrlValue } from '@/platform/urls'
import { openShareSheet } from '@/web/shareWebpage'

/** The company's material: the servers' code for each kind, and the page that friends open. */
const kinds = {
  morningPaper: {
    type: NewspaperType.DailyPaper,
    path: '/shop/morningNews/detail',
    module: '早报',
    description: '用财富管理的视角，为你解读最新最热的财经资讯',
  },
  video: {
    type: NewspaperType.Video,
    path: '/shop/videocenter/detail',
    module: '视频',
    description: '有一条视频，我想分享给你',
  },
  article: {
    type: NewspaperType.Article,
    path: '/shop/acquireArticle/detail',
    module: '文章',
    description: '有一篇文章，我想分享给你',
  },
} as const

export type ContentKind = keyof typeof kinds
export const shareTypeOf = (kind: ContentKind) => String(kinds[kind].type)

export type ClipboardShareParams = {
  kind: ContentKind
  id: string
  title: string
  /** A text to send with the content. */
  clipboardText: string
  /** A picture's path on the server. */
  imageUrl?: string
  /** The names of the button, its place and the content in reports. The content's own title is the default. */
  trackTitle: string
  trackPlaceName?: string
  trackAppShareWindowsTitle?: string
}

/** Offers to share the content in WeChat. Each share gets an id, by which the advisor later sees who has opened it. */
export function handleClipboardShareOnPress(sheet: ShareModalHandle | null, params: ClipboardShareParams) {
  const { kind, id, title, clipboardText, imageUrl = '' } = params
  const { trackTitle: click_title, trackPlaceName: place_name, trackAppShareWindowsTitle: reportTitle } = params
  const { module, description } = kinds[kind]
  // Safari lets a page copy only during the press, so the words don't wait for the link.
  const copying = clipboardText && clipboard.write(clipboardText).then(() => clipboardText, withoutWords)
  const requestLink = async () => {
    const [{ shareId }, { promoCode }] = await Promise.all([getShareId({ id, type: shareTypeOf(kind) }), getUser()])
    return contentLink({ kind, id, shareId, promoCode })
  }
  act('加载中..', { kind, id }, requestLink, async (webpageUrl) => {
    trackContentShareEvent({ click_title, module, ...(place_name && { place_name }) })
    const thumbImageUrl = serverUrl(imageUrl, getOVLDomainByRedux())
    const options = { clipboardText: await copying, reportTitle }
    openShareSheet(sheet, { title, description, thumbImageUrl, webpageUrl }, options)
  })
}

const withoutWords = () => '' // the link can be shared all the same

type ContentLink = { kind: ContentKind; id: string; shareId: string; promoCode: string | undefined }

export function contentLink({ kind, id, shareId, promoCode = '' }: ContentLink): string {
  const query = { id, serialnum: promoCode, shareId, utm_source: 'APP', utm_medium: 'shop' }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${escapeUrlValue(value)}`)
  return `${getOVLDomainByRedux()}/wechat/#${kinds[kind].path}?${pairs.join('&')}`
}

import type { ShareModalHandle } from '@/components/ShareModal'
import { serverUrl } from '@/components/serverUrl'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { toastError } from '@/core/http/toasts'
import { getShareId } from '@/core/requests/shareId'
import { getUser } from '@/core/session/user'
import { withAppLoading } from '@/platform/overlay'
import { trackContentShareEvent } from '@/platform/trackers'
import { escapeUrlValue } from '@/platform/urls'
import { openShareSheet } from '@/web/shareWebpage'

/** What the company writes for friends: how its servers count it, and the page that friends open. */
const kinds = {
  morningPaper: {
    type: '12',
    path: '/shop/morningNews/detail',
    module: '早报',
    description: '用财富管理的视角，为你解读最新最热的财经资讯',
  },
  video: {
    type: '14',
    path: '/shop/videocenter/detail',
    module: '视频',
    description: '有一条视频，我想分享给你',
  },
  article: {
    type: '15',
    path: '/shop/acquireArticle/detail',
    module: '文章',
    description: '有一篇文章，我想分享给你',
  },
} as const

export type ContentKind = keyof typeof kinds
export const shareTypeOf = (kind: ContentKind) => kinds[kind].type

export type ClipboardShareParams = {
  kind: ContentKind
  id: string
  title: string
  /** What to write beside it. */
  words: string
  /** A picture's path on the server. */
  picture?: string
  /** What reports call it; its title otherwise. */
  reportTitle?: string
}

/** Offers the content to WeChat. Each time counts as a share, so that the advisor sees later who has read which one. */
export async function handleClipboardShareOnPress(
  sheet: ShareModalHandle | null,
  { kind, id, title, words, picture = '', reportTitle }: ClipboardShareParams,
  report: { click_title: string; place_name?: string },
) {
  const { type, module, description } = kinds[kind]
  try {
    const link = await withAppLoading('加载中..', async () => {
      const [{ shareId }, { promoCode }] = await Promise.all([getShareId({ id, type }), getUser()])
      return contentLink({ kind, id, shareId, promoCode })
    })
    trackContentShareEvent({ ...report, module })
    const thumbImageUrl = serverUrl(picture, getOVLDomainByRedux())
    const page = { title, description, thumbImageUrl, webpageUrl: link }
    openShareSheet(sheet, page, undefined, { clipboardText: words, reportTitle })
  } catch (error) {
    toastError(error)
  }
}

type ContentLink = { kind: ContentKind; id: string; shareId: string; promoCode: string | undefined }

export function contentLink({ kind, id, shareId, promoCode = '' }: ContentLink): string {
  const query = { id, serialnum: promoCode, shareId, utm_source: 'APP', utm_medium: 'shop' }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${escapeUrlValue(value)}`)
  return `${getOVLDomainByRedux()}/wechat/#${kinds[kind].path}?${pairs.join('&')}`
}

import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { toastError } from '@/core/http/toasts'
import { requestBirthdayWish } from '@/core/requests/assistant'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { withAppLoading } from '@/platform/overlay'
import { nativeShareWebpage } from '@/platform/wechat'

type Wish = { userId: string; text: string }

/** Keeps the wish on the server and offers its card, a page of the fund site, for sharing. */
export async function sendWish({ userId, text }: Wish, site: string, sheet: ShareModalHandle | null) {
  if (!text) return nativeToast('请填写生日祝福语')
  try {
    const { id } = await withAppLoading('加载中...', () => requestBirthdayWish(userId, text))
    if (!id) return nativeToast('您已经祝福过此好友')
    const card = `${site}/wechat/#/article/birthdaycard?id=${encodeURIComponent(id)}`
    sheet?.show({
      linkToCopy: card,
      onShareToWeChat: (scene) => {
        const share = {
          title: '生日祝福',
          description: '您的专属理财师为您送上最真挚的生日祝福',
          thumbImageUrl: `${site}/wechat/static/share_birthday.png`,
          webpageUrl: card,
          scene,
        }
        nativeShareWebpage(share).catch((error) => logger('Birthday', 'not shared', error))
      },
    })
  } catch (error) {
    toastError(error)
  }
}

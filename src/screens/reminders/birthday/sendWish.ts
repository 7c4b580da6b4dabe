import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { act } from '@/core/act'
import { requestBirthdayWish } from '@/core/requests/assistant'
import { nativeToast } from '@/platform/host'
import { openShareSheet } from '@/web/shareWebpage'

type Wish = { userId: string; text: string }

/** Keeps the wish on the server and offers its card, a page of the fund site, for sharing. */
export function sendWish({ userId, text }: Wish, site: string, sheet: ShareModalHandle | null) {
  if (!text) return nativeToast('请填写生日祝福语')
  act(
    '加载中...',
    { userId, text },
    () => requestBirthdayWish(userId, text),
    ({ id }) => {
      if (!id) return nativeToast('您已经祝福过此好友')
      const card = {
        title: '生日祝福',
        description: '您的专属理财师为您送上最真挚的生日祝福',
        thumbImageUrl: `${site}/wechat/static/share_birthday.png`,
        webpageUrl: `${site}/wechat/#/article/birthdaycard?id=${encodeURIComponent(id)}`,
      }
      openShareSheet(sheet, card, { reportTitle: null })
    },
  )
}

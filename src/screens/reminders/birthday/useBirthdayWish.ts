import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { act } from '@/core/act'
import { inTurn } from '@/core/inTurn'
import { requestBirthdayWish } from '@/core/requests/assistant'
import { createSharedState } from '@/core/sharedState'
import { useLogin } from '@/core/store/hooks'
import { nativeToast } from '@/platform/host'
import { openShareSheet } from '@/web/shareWebpage'

type Wish = { wisher: string; userId: string; text: string }
type SentWish = Wish & { cardId: string }

/** The server takes one wish a friend and makes its card once, so both are kept until the app ends. */
const sentWishes = createSharedState<SentWish[]>([])
const findSent = (wishes: SentWish[], { wisher, userId }: Omit<Wish, 'text'>) =>
  wishes.find((wish) => wish.userId === userId && wish.wisher === wisher)

async function send(wish: Wish): Promise<SentWish | undefined> {
  const sent = findSent(sentWishes.get(), wish)
  if (sent) return sent
  const { id: cardId } = await requestBirthdayWish(wish.userId, wish.text)
  if (cardId) sentWishes.set([...sentWishes.get(), { ...wish, cardId }])
  return findSent(sentWishes.get(), wish)
}

/** The wish that a friend has been sent, and the way to send one or to share the sent one's card again. */
export function useBirthdayWish(userId: string) {
  const wisher = useLogin().userId
  const sent = findSent(sentWishes.useValue(), { wisher, userId })
  const share = (text: string, site: string, sheet: ShareModalHandle | null) => {
    if (!text) return nativeToast('请填写生日祝福语')
    const sendInTurn = (wish: Wish) => inTurn(`birthday wish ${userId}`, () => send(wish))
    act('加载中...', { wisher, userId, text }, sendInTurn, (sent) => {
      if (!sent) return nativeToast('您已经祝福过此好友')
      const card = {
        title: '生日祝福',
        description: '您的专属理财师为您送上最真挚的生日祝福',
        thumbImageUrl: `${site}/wechat/static/share_birthday.png`,
        webpageUrl: `${site}/wechat/#/article/birthdaycard?id=${encodeURIComponent(sent.cardId)}`,
      }
      openShareSheet(sheet, card, { reportTitle: null })
    })
  }
  return { sentText: sent?.text, share }
}

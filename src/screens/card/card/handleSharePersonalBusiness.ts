import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import { act } from '@/core/act'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { NewspaperType } from '@/core/requests/materials'
import type { PersonInfo } from '@/core/requests/personalCard'
import { getShareId } from '@/core/requests/shareId'
import { nativeToast } from '@/platform/host'
import { openShareSheet } from '@/web/shareWebpage'
import { cardLink, cardName } from './businessCard'

/** The servers' code for shares of the card. */
export const CARD_SHARE_TYPE = String(NewspaperType.PersonalCard)

export function handleSharePersonalBusiness(sheet: ShareModalHandle | null, card: PersonInfo) {
  const { serialnum } = card
  const nickName = cardName(card)
  act(
    '加载中..',
    { id: serialnum, type: CARD_SHARE_TYPE },
    getShareId,
    ({ shareId }) =>
      openShareSheet(sheet, {
        title: 'Tavric基金，基遇不错过',
        description: `我是${nickName}，Tavric基金严格筛选，精选好基，邀您和我一起购买优质基金，享优质服务。`,
        thumbImageUrl: `${getOVLDomainByRedux()}/wechat/static/share-icon.png`,
        webpageUrl: cardLink({ serialnum, shareId, nickName }),
      }),
    { onError: () => nativeToast('分享异常') },
  )
}

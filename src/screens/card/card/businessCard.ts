import { getOVLDomainByRedux } from '@/core/http/domains'
import type { PersonInfo } from '@/core/requests/personalCard'
import { escapeUrlValue } from '@/platform/urls'

/** The name that friends see. */
export const cardName = ({ NICK_NAME, USER_CNAME }: PersonInfo) => NICK_NAME || USER_CNAME

/** The card's page for friends. `shareId` tells later which share they opened. */
export function cardLink({ serialnum, shareId, nickName }: { serialnum: string; shareId: string; nickName: string }) {
  const query = { serialnum, ...(shareId && { shareId }), nickName }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${escapeUrlValue(value)}`)
  return `${getOVLDomainByRedux()}/wechat/#/shop/personprofile?${pairs.join('&')}`
}

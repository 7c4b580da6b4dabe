import { pickBy } from 'es-toolkit/object/pickBy'
import { getOVLDomainByRedux } from '@/core/http/domains'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import {
  type PersonInfo,
  type PersonInfoUpdate,
  toChangedCard,
  toUpdate,
  updatePersonalInformation,
} from '@/core/requests/personalCard'
import { escapeUrlValue } from '@/platform/urls'

/** The name that friends see. */
export const cardName = ({ NICK_NAME, USER_CNAME }: PersonInfo) => NICK_NAME || USER_CNAME

/** Where friends see the card. `shareId` tells later through which share they came. */
export function cardLink({ serialnum, shareId, nickName }: { serialnum: string; shareId: string; nickName: string }) {
  const query = { serialnum, ...(shareId && { shareId }), nickName }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${escapeUrlValue(value)}`)
  return `${getOVLDomainByRedux()}/wechat/#/shop/personprofile?${pairs.join('&')}`
}

/** What differs from the stored card. An introduction can be rewritten but not taken away. */
export function cardChanges(card: PersonInfo, edits: PersonInfoUpdate): PersonInfoUpdate {
  const stored = toUpdate(card)
  return pickBy(edits, (text, name) => text !== stored[name] && (name !== 'introduction' || text !== ''))
}

/** The server takes a card as a whole. Every screen that shows it shows the changes at once. */
export async function saveCard(card: PersonInfo, changes: PersonInfoUpdate) {
  await updatePersonalInformation({ ...pickBy(toUpdate(card), Boolean), ...changes })
  queryClient.setQueryData<PersonInfo>([QueryKeys.QueryPersonInfo], (shown) => shown && toChangedCard(shown, changes))
}

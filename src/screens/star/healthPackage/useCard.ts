/*
 * Turns one health card into a set of actions: opening its page, giving it away, sharing its link
 * or signing in to a partner's page. The returned functions close over the card and the login of
 * the current render.
 */
import { useNavigation } from '@react-navigation/native'
import { act } from '@/core/act'
import { getOVLDomainByRedux, OVLDomains } from '@/core/http/domains'
import type { Navigation } from '@/core/navigation'
import { requestTervaleUsingLink } from '@/core/requests/healthGifts'
import { useLogin } from '@/core/store/hooks'
import { settings } from '@/platform/settings'
import { concatUrlParams } from '@/platform/urls'
import { pushToWebScreen } from '@/web/webRoute'
import { pushToGiveToOtherScreen } from './giveToOtherRoute'
import { cardPage, type HealthCard, HealthCardType } from './healthCards'
import { shareCard, shareTitle, usualBlessing } from './shareCard'

/** The actions for a card. */
export function useCard(card: HealthCard) {
  const navigation = useNavigation<Navigation>()
  const { userId, userInfo } = useLogin()
  const { type, name: title, id, giftsNo } = card
  const phoneNum = userInfo?.bindPhone ?? ''
  // This is a function so that the domain is read when an action runs, not at render. It leaves
  // out the phone number, which activate adds for itself; look and share build their addresses
  // without it.
  const page = () => ({ domain: getOVLDomainByRedux(), type, id, userId })
  return {
    activate: () => pushToWebScreen(navigation, { uri: cardPage({ ...page(), phoneNum }), title }),
    give: () => pushToGiveToOtherScreen(navigation, { cardType: type, giftsNo, id }),
    use: () => openPartnerPage(navigation, card, { userId, phoneNum }),
    look: () => pushToWebScreen(navigation, { uri: cardPage(page()), title }),
    share: () => shareCard({ title: shareTitle(type), description: usualBlessing(type), webpageUrl: cardPage(page()) }),
  }
}

type Owner = { userId: string; phoneNum: string }

function openPartnerPage(navigation: Navigation, { type, name: title, cardNo, password }: HealthCard, owner: Owner) {
  const scene = type === HealthCardType.Accompany ? 'PZC' : 'BYWTC'
  const { production, test } = settings.healthPackagePages
  // Every domain other than Product leads to the test address.
  const url = getOVLDomainByRedux() === OVLDomains.Product ? production : test
  // The request comes first because its result, the autoLoginToken, becomes a parameter of the
  // address that the web screen opens.
  act('正在加载...', { scene, code: cardNo, secret: password, ...owner }, requestTervaleUsingLink, (autoLoginToken) =>
    pushToWebScreen(navigation, { uri: concatUrlParams({ url, params: { autoLoginToken } }), title }),
  )
}

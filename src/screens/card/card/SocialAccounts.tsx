import type { ImageSourcePropType } from 'react-native'
import type { Navigation } from '@/core/navigation'
import { type PersonInfo, useSocialInfo } from '@/core/requests/personalCard'
import { pushToEditAccountInfoScreen } from '../social/editAccountInfoRoute'
import { SocialInfoView } from '../social/SocialInfoView'
import { pushToWeChatQrcodeScreen } from '../social/weChatQrcodeRoute'
import { cardName } from './businessCard'
import { CardSection, EditButton } from './CardSection'

type SocialAccountsProps = {
  navigation: Navigation
  card: PersonInfo
  avatar: ImageSourcePropType
  isEditing: boolean
}

export function SocialAccounts({ navigation, card, avatar, isEditing }: SocialAccountsProps) {
  const [{ data }] = useSocialInfo()
  const openCode = (weChatStr: string) =>
    pushToWeChatQrcodeScreen(navigation, {
      avatar,
      weChatStr,
      useName: cardName(card),
      qrCodeServerAddress: data?.wechatQrcodeServerAddress ?? '',
    })
  return (
    <CardSection
      title="个人社交信息"
      control={isEditing && <EditButton label="个人社交信息" onPress={() => pushToEditAccountInfoScreen(navigation)} />}
    >
      <SocialInfoView data={data} onWeChatPress={openCode} />
    </CardSection>
  )
}

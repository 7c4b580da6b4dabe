import type { ImageSourcePropType } from 'react-native'
import { act } from '@/core/act'
import type { Navigation } from '@/core/navigation'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { type PersonInfo, type SocialInfo, useQuerySocialInfo } from '@/core/requests/personalCard'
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
  const query = useQuerySocialInfo()
  const openEditor = (socialInfo?: SocialInfo) =>
    pushToEditAccountInfoScreen(navigation, {
      socialInfo,
      onCallBack: (saved) => queryClient.setQueryData([QueryKeys.SocialInfo], saved),
    })
  const edit = () => {
    if (query.data) return openEditor(query.data)
    // Opened without the stored accounts, the editor would save empty ones over them.
    act(
      '加载中..',
      null,
      () => query.refetch({ throwOnError: true }),
      ({ data }) => openEditor(data),
    )
  }
  const openCode = (weChatStr: string) =>
    pushToWeChatQrcodeScreen(navigation, {
      avatar,
      weChatStr,
      useName: cardName(card),
      qrCodeServerAddress: query.data?.wechatQrcodeServerAddress ?? '',
    })
  return (
    <CardSection title="个人社交信息" control={isEditing && <EditButton label="个人社交信息" onPress={edit} />}>
      <SocialInfoView data={query.data} onWeChatPress={openCode} />
    </CardSection>
  )
}

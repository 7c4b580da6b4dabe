import { StyleSheet } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { getShareId } from '@/core/requests/shareId'
import { useLoad } from '@/core/useLoad'
import { colors } from '@/res'
import { personTexts } from '@/screens/mine/mine/mineTexts'
import { cardLink } from '../card/businessCard'
import { CARD_SHARE_TYPE } from '../card/handleSharePersonalBusiness'
import { CODE_SIZE, CodeCard } from '../parts/CodeCard'
import { PERSONAL_QRCODE, type PersonalQrcodeParams } from './personalQrcodeRoute'

function PersonalQrcodeScreen({ route: { params } }: ScreenProps<PersonalQrcodeParams>) {
  const { avatar, personInfoMap: card } = params
  const { serialnum, NICK_NAME: nickName } = card
  const { type, data, load } = useLoad(() => getShareId({ id: serialnum, type: CARD_SHARE_TYPE }))
  const { name, work } = personTexts(card)
  return (
    <Scaffold titleBar={{ title: '二维码名片' }} style={styles.ground}>
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        {data && (
          <CodeCard avatar={avatar} name={name} text={work} tip="扫一扫，查看我的名片">
            <QRCode value={cardLink({ serialnum, shareId: data.shareId, nickName })} size={CODE_SIZE} />
          </CodeCard>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  ground: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
})

export const STACK_CONFIG = { name: PERSONAL_QRCODE, component: PersonalQrcodeScreen }

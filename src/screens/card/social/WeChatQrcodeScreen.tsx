/*
 * Shows one person's WeChat QR code on a card with their picture, name and WeChat text. Everything
 * it draws comes from the route params, so it makes no request for the details itself. The code's
 * address decides both the picture and the tip below it, so the two can't disagree.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQImage } from '@/components/media/KQImage'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, images } from '@/res'
import { CODE_SIZE, CodeCard } from '../parts/CodeCard'
import { WE_CHAT_QRCODE, type WeChatQrcodeParams } from './weChatQrcodeRoute'

function WeChatQrcodeScreen({ route: { params } }: ScreenProps<WeChatQrcodeParams>) {
  // An empty address is falsy, so it selects the placeholder icon and the tip that nothing has
  // been uploaded.
  const { avatar, weChatStr, useName, qrCodeServerAddress: code } = params
  return (
    <Scaffold titleBar={{ title: '微信二维码' }} style={styles.ground}>
      <CodeCard
        avatar={avatar}
        name={useName}
        text={weChatStr}
        tip={code ? '长按识别二维码，加我为朋友' : '还没有上传微信二维码'}
      >
        {code ? (
          <KQImage path={code} resizeMode="contain" style={styles.code} />
        ) : (
          <View style={[styles.code, styles.missing]}>
            <Image source={images.icPersonQrcode} style={styles.icon} />
          </View>
        )}
      </CodeCard>
    </Scaffold>
  )
}

/**
 * The placeholder reuses `code`, so its box has the same CODE_SIZE sides as a real picture.
 */
const styles = StyleSheet.create({
  ground: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
  code: { width: CODE_SIZE, height: CODE_SIZE },
  missing: { justifyContent: 'center', alignItems: 'center', borderRadius: 8, backgroundColor: colors.background },
  icon: { width: 48, height: 48, opacity: 0.5 },
})

export const STACK_CONFIG = { name: WE_CHAT_QRCODE, component: WeChatQrcodeScreen }

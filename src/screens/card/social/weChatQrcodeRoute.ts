import type { ImageSourcePropType } from 'react-native'
import { pushTo } from '@/core/navigation'

export const WE_CHAT_QRCODE = 'WeChatQrcode'

export type WeChatQrcodeParams = {
  avatar: ImageSourcePropType
  weChatStr: string
  useName: string
  /** The picture of the code; empty until the advisor has uploaded one. */
  qrCodeServerAddress: string
}

export const pushToWeChatQrcodeScreen = pushTo<WeChatQrcodeParams>(WE_CHAT_QRCODE)

import type { ImageSourcePropType } from 'react-native'
import { pushTo } from '@/core/navigation'

export const WE_CHAT_QRCODE = 'WeChatQrcode'

export type WeChatQrcodeParams = {
  avatar: ImageSourcePropType
  weChatStr: string
  useName: string
  /** The address of the code's picture; empty until one has been uploaded. */
  qrCodeServerAddress: string
}

export const pushToWeChatQrcodeScreen = pushTo<WeChatQrcodeParams>(WE_CHAT_QRCODE)

import type { ImageSourcePropType } from 'react-native'
import { type Navigation, pushToScreen } from '@/core/navigation'

export const WE_CHAT_QRCODE = 'WeChatQrcode'

export type WeChatQrcodeParams = {
  avatar: ImageSourcePropType
  weChatStr: string
  useName: string
  /** The picture of the code; empty until the advisor has uploaded one. */
  qrCodeServerAddress: string
}

export function pushToWeChatQrcodeScreen(navigation: Navigation, params: WeChatQrcodeParams) {
  pushToScreen(navigation, WE_CHAT_QRCODE, params)
}

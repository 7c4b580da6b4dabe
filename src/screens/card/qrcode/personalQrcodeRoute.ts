import type { ImageSourcePropType } from 'react-native'
import { type Navigation, pushToScreen } from '@/core/navigation'
import type { PersonInfo } from '@/core/requests/personalCard'

export const PERSONAL_QRCODE = 'PersonalQrcode'

export type PersonalQrcodeParams = { avatar: ImageSourcePropType; personInfoMap: PersonInfo }

export function pushToPersonalQrcodeScreen(navigation: Navigation, params: PersonalQrcodeParams) {
  pushToScreen(navigation, PERSONAL_QRCODE, params)
}

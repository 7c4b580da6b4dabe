import type { ImageSourcePropType } from 'react-native'
import { pushTo } from '@/core/navigation'
import type { PersonInfo } from '@/core/requests/personalCard'

export const PERSONAL_QRCODE = 'PersonalQrcode'

export type PersonalQrcodeParams = { avatar: ImageSourcePropType; personInfoMap: PersonInfo }

export const pushToPersonalQrcodeScreen = pushTo<PersonalQrcodeParams>(PERSONAL_QRCODE)

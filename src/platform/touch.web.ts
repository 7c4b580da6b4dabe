import type { ViewStyle } from 'react-native'
import './browser/buttons'
import type { touchedAt as phoneTouchedAt } from './touch'

export const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() }

export const followsFinger = { touchAction: 'none', userSelect: 'none' } as ViewStyle

export const followsFingerSideways = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle

export const touchedAt: typeof phoneTouchedAt = ({ nativeEvent }, isOnItsSide) =>
  isOnItsSide ? nativeEvent.locationY : nativeEvent.locationX

import type { ViewStyle } from 'react-native'
import type { buttonRole as phoneButtonRole, touchedAt as phoneTouchedAt } from './touch'

/** A <button> may not hold another one, as pressable rows do; with a second role named the view stays a <div>. */
export const buttonRole = { role: 'button none' } as unknown as typeof phoneButtonRole

export const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() }

export const followsFinger = { touchAction: 'none', userSelect: 'none' } as ViewStyle

export const followsFingerSideways = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle

export const touchedAt: typeof phoneTouchedAt = ({ nativeEvent }, isOnItsSide) =>
  isOnItsSide ? nativeEvent.locationY : nativeEvent.locationX

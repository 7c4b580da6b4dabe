/*
 * Wraps its children in a white card with a margin on both sides, whose corners can be rounded one
 * by one and whose shadow is optional.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { ShadowView } from './ShadowView'

type Corners = [boolean, boolean, boolean, boolean]

type KQCardProps = {
  /** The round corners, in the order: top left, top right, bottom left, bottom right. */
  radius?: Corners
  borderRadius?: number
  /**
   * Without a shadow the same ShadowView is used with a transparent colour, so switching it does
   * not remount the children.
   */
  shadow?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function KQCard({ radius = ALL, borderRadius = 8, shadow = false, onPress, style, children }: KQCardProps) {
  // Keeps the order of Corners: [true, true, false, false] with a radius of 8 gives 8, 8, 0, 0.
  const [topLeft, topRight, bottomLeft, bottomRight] = radius.map((isRound) => (isRound ? borderRadius : 0))
  const corners = {
    borderTopLeftRadius: topLeft,
    borderTopRightRadius: topRight,
    borderBottomLeftRadius: bottomLeft,
    borderBottomRightRadius: bottomRight,
  }
  return (
    <ShadowView
      shadowColor={shadow ? undefined : colors.transparent}
      onPress={onPress}
      style={[styles.card, corners, style]}
    >
      {children}
    </ShadowView>
  )
}

const ALL: Corners = [true, true, true, true]

const styles = StyleSheet.create({ card: { marginHorizontal: dimensions.h, backgroundColor: colors.white } })

/*
 * Lays a red bubble with a number over the top right corner of its children. The bubble is
 * positioned absolutely, so the layout of the children stays the same whether it shows or not.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '@/res'
import { isIOS } from '@/res/device'
import { Text } from './basics'

type BadgeProps = {
  count: number
  /**
   * Without this a count of 0 draws no bubble. Other counts are drawn in full, with no upper limit
   * such as 99+.
   */
  showZero?: boolean
  style?: StyleProp<ViewStyle>
  hightLightStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function Badge({ count, showZero = false, style, hightLightStyle, children }: BadgeProps) {
  return (
    <View style={[styles.box, style]}>
      {children}
      {(count !== 0 || showZero) && (
        <View style={[styles.bubble, hightLightStyle]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * With one digit the bubble is a circle, as its radius of 9 is half of 18. The padding leaves 10
 * for the digits, and wider numbers stretch it into a pill.
 */
const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center' },
  bubble: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 18,
    height: 18,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 4,
    // On Android digits are drawn too low.
    paddingBottom: isIOS ? 0 : 2,
    backgroundColor: colors.red,
    borderRadius: 9,
  },
  count: { fontSize: 12, color: colors.white, textAlign: 'center' },
})

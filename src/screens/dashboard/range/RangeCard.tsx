/*
 * Draws the pressable white card that the range lists use for their rows: a head with title,
 * optional extra and arrow, and below it whatever children the caller passes. It holds no state;
 * the caller decides what a press does.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

type RangeCardProps = {
  /**
   * Cut to one line, and it shrinks when the extra content needs room.
   */
  title: string
  /** Shown after the title. */
  extra?: ReactNode
  onPress: () => void
  children: ReactNode
}

/** A place or person that the manager answers for. The whole card can be pressed. */
export function RangeCard({ title, extra, onPress, children }: RangeCardProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {extra}
        <Image source={images.icArrowRightGray} style={styles.arrow} />
      </View>
      {children}
    </KQTouchableOpacity>
  )
}

/**
 * The arrow's automatic left margin takes the free space of the head and pushes the arrow to the
 * right edge, with or without an extra. An extra with flexGrow 1, such as the advisor rates, takes
 * that space first, so the margin becomes 0 and the extra reaches up to the arrow.
 */
const styles = StyleSheet.create({
  card: {
    width: dimensions.cw,
    marginHorizontal: dimensions.h,
    marginBottom: 10,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingHorizontal: 12,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  title: { flexShrink: 1, fontSize: 14, fontWeight: fontWeights.Medium, color: colors.title },
  arrow: { width: 5, height: 9, marginLeft: 'auto' },
})

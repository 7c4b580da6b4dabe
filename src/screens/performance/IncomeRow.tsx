/*
 * Draws one pressable line of text with an arrow at its end. The row knows nothing of the month
 * behind it: the caller passes the finished text and a handler already bound to the right item.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

/** A month in a list of incomes. It opens the month's details. */
export function IncomeRow({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Image source={images.icArrowRight} tintColor="#CCCCCC" style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

/**
 * The text takes the width the arrow leaves, so a long one is cut there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: dimensions.h,
    backgroundColor: colors.white,
  },
  text: { flex: 1, fontSize: 15, color: colors.title, fontVariant: ['tabular-nums'] },
  arrow: { width: 9, height: 15 },
})

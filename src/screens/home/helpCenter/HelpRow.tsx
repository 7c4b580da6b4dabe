import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

type HelpRowProps = { text: string; isBold?: boolean; onPress: () => void }

/** A question, or in bold a whole column of them. */
export function HelpRow({ text, isBold = false, onPress }: HelpRowProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text style={[styles.text, isBold && styles.bold]}>{text}</Text>
      <Image source={images.icArrowRight} tintColor={colors.placeholderGrey} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 14,
    paddingHorizontal: dimensions.h,
  },
  text: { flex: 1, marginRight: 12, fontSize: 15, lineHeight: 22, color: colors.title },
  bold: { fontSize: 16, fontWeight: fontWeights.Bold },
  arrow: { width: 14, height: 14 },
})

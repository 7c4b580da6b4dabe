/*
 * Draws a pressable row with a bold title, a short detail and an arrow. The whole row is the
 * target, not just the arrow.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights, images } from '@/res'

/**
 * The detail's colour can be set by the caller, for instance to make a state stand out; otherwise
 * it is a light grey tone from the theme.
 */
type CardHeadProps = { title: string; detail: string; detailColor?: string; onPress: () => void }

/** The title of a card that opens another screen. */
export function CardHead({ title, detail, detailColor = colors.contentLight, onPress }: CardHeadProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.detail, { color: detailColor }]}>{detail}</Text>
      <Image source={images.icArrowRight} tintColor="#CCCCCC" style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

/**
 * The title stretches, which keeps detail and arrow at the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
  title: { flex: 1, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  detail: { fontSize: 13 },
  arrow: { width: 9, height: 15, marginLeft: 6 },
})

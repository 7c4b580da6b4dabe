/*
 * Renders a card with a name, a percentage over its caption, a column of selling points and a bar
 * that looks like a button. The whole card is one touch target: the bar is a plain view without a
 * handler, so touching it runs the card's `onPress` like any other spot. The values come from the
 * caller, and the card keeps no state.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights } from '@/res'
import { PercentFigure } from '../PercentFigure'

type ProductCardProps = {
  name: string
  /**
   * Applied after the card's own name style, so its entries win.
   */
  nameStyle?: StyleProp<TextStyle>
  /** In percent. */
  profit: number | null
  /**
   * This and `isPlain` go on to PercentFigure as they are, undefined included, so a missing value
   * is handled there.
   */
  decimals?: number
  isPlain?: boolean
  caption: string
  /**
   * Each point gets one line and is cut off beyond it. Keys are positions, so equal texts may
   * repeat.
   */
  sellingPoints: string[]
  /**
   * Changes the bar's colour and rounds it by 22.5, half its height of 45, which makes its ends
   * semicircles.
   */
  isGolden?: boolean
  onPress: () => void
}

/** A product to recommend to a friend, with its selling points. */
export function ProductCard({
  name,
  nameStyle,
  profit,
  decimals,
  isPlain,
  caption,
  sellingPoints,
  isGolden = false,
  onPress,
}: ProductCardProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.card} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.name, nameStyle]}>
        {name}
      </Text>
      <View style={styles.row}>
        <View style={styles.profit}>
          <PercentFigure value={profit} decimals={decimals} size={22} unitSize={14} isPlain={isPlain} />
          <Text style={styles.caption}>{caption}</Text>
        </View>
        <View style={styles.points}>
          {sellingPoints.map((point, index) => (
            <Text key={index} numberOfLines={1} style={styles.point}>
              {point}
            </Text>
          ))}
        </View>
      </View>
      <View style={[styles.button, isGolden && styles.golden]}>
        <Text style={styles.buttonText}>立即推荐</Text>
      </View>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 14, padding: 14, borderRadius: 6, backgroundColor: '#F4FAFF' },
  name: { fontSize: 16, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginVertical: 12 },
  profit: { flex: 1 },
  caption: { marginTop: 4, fontSize: 12, color: colors.content },
  points: { flex: 1, rowGap: 7 },
  point: { fontSize: 14, color: colors.content },
  button: {
    height: 45,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.primaryBlue,
  },
  golden: { borderRadius: 22.5, backgroundColor: colors.primary },
  buttonText: { fontSize: 15, fontWeight: fontWeights.Medium, color: colors.white },
})

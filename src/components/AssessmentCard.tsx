/*
 * Draws a touchable card with a background image, content from the caller and an optional badge,
 * and a row of figures that can serve as such content. The sizes follow from dimensions.cw, so the
 * card and its background always cover the same area.
 */
import type { ReactNode } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, fontWeights, images } from '@/res'
import { Image, Text } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'

/**
 * Keeps the proportions 351 to 136 at every width: a card 702 wide becomes 272 high.
 */
const HEIGHT = (dimensions.cw * 136) / 351

type AssessmentCardProps = {
  /**
   * Read out by screen readers for the whole card; it isn't drawn.
   */
  label: string
  /** Drawn across the edge of the card's top right corner. */
  badge?: { source: ImageSourcePropType; size: number }
  onPress: () => void
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A golden card on the home tab with the state of an assessment. */
export function AssessmentCard({ label, badge, onPress, children, style }: AssessmentCardProps) {
  // The badge is a sibling of the touchable card, not a child. The card hides what overflows it,
  // and would cut off the parts of the badge that stick out 9 above and 7 to the right.
  return (
    <View style={[styles.block, style]}>
      <KQTouchableOpacity aria-label={label} style={styles.card} onPress={onPress}>
        <Image source={images.icBasicLawBg} resizeMode="stretch" style={styles.ground} />
        {children}
      </KQTouchableOpacity>
      {badge && <Image source={badge.source} style={[styles.badge, { width: badge.size, height: badge.size }]} />}
    </View>
  )
}

/**
 * Labels also serve as React keys, so they must differ within one row.
 */
type AssessmentFiguresProps = { figures: { label: string; value: string; unit?: string }[] }

export function AssessmentFigures({ figures }: AssessmentFiguresProps) {
  // Columns share the width equally whatever their text. A long value shrinks to stay on one line
  // together with its smaller unit, while a long label is cut off.
  return (
    <View style={styles.figures}>
      {figures.map(({ label, value, unit }) => (
        <View key={label} style={styles.column}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {value}
            {unit && <Text style={styles.unit}>{unit}</Text>}
          </Text>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * The badge lets touches through, so the corner it covers still presses the card. The background
 * is placed absolutely and so takes no room from the children drawn over it.
 */
const styles = StyleSheet.create({
  block: { marginTop: 16, marginHorizontal: dimensions.h },
  card: { width: dimensions.cw, height: HEIGHT, borderRadius: 8, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.cw, height: HEIGHT },
  badge: { position: 'absolute', top: -9, right: -7, pointerEvents: 'none' },
  figures: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  value: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title, fontVariant: ['tabular-nums'] },
  unit: { fontSize: 12 },
  label: { marginTop: 4, fontSize: 13, color: colors.content },
})

/*
 * Draws one shared item as a row: an optional category label, the title, and a line of small
 * figures for views, shares and the last view. The rows join into one white card, so the caller
 * has to say which row is first and which is last. Touches go straight to onPress, and nothing is
 * kept here.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { ClueRecord } from '@/core/requests/clues'
import { materials, NewspaperType } from '@/core/requests/materials'
import { colors, dimensions, fontWeights, images } from '@/res'

type ClueViewProps = { clue: ClueRecord; isFirst: boolean; isLast: boolean; onPress: () => void }

const { MorningPaper, WeekPaper, PersonalCard } = NewspaperType
/** These kinds are shown by their own name, not by the title from the server. */
const nameless: number[] = [MorningPaper, WeekPaper, PersonalCard]

export function MarketClueView({ clue, isFirst, isLast, onPress }: ClueViewProps) {
  // An empty classify drops both the label and its blanks, and an empty viewDate drops the time.
  // Missing counts show as 0.
  const { type, title, classify, viewTimes, shareTimes, viewDate } = clue
  // The first row gets round top corners and the others a hairline on top. The last row gets round
  // bottom corners, so a single row is round on all four.
  return (
    <KQTouchableOpacity
      activeOpacity={0.6}
      style={[styles.row, isFirst ? styles.first : styles.next, isLast && styles.last]}
      onPress={onPress}
    >
      <View>
        <Text numberOfLines={2} style={styles.title}>
          {/* Blanks as wide as the label, which lies above the first line. */}
          {classify !== '' && <Text style={styles.place}>{'\u3000'.repeat(classify.length + 2)}</Text>}
          {nameless.includes(type) ? materials[type]?.name : title}
        </Text>
        {classify !== '' && <Text style={styles.label}>{classify}</Text>}
      </View>
      <View style={styles.figures}>
        <Figure icon={images.icMarketingLook} width={18} text={viewTimes ?? 0} />
        <Figure icon={images.icMarketingShare} width={14} text={shareTimes ?? 0} />
        <View style={styles.space} />
        {viewDate !== '' && <Figure icon={images.icMarketingTime} width={14} text={viewDate} />}
      </View>
    </KQTouchableOpacity>
  )
}

type FigureProps = { icon: ImageSourcePropType; width: number; text: string | number }

/**
 * The height is fixed at 14 and the width varies by icon; "contain" keeps the picture's
 * proportions within that box.
 */
const Figure = ({ icon, width, text }: FigureProps) => (
  <View style={styles.figure}>
    <Image source={icon} resizeMode="contain" style={{ width, height: 14 }} />
    <Text style={styles.figureText}>{text}</Text>
  </View>
)

/**
 * The sizes of place and label belong together. For a category of two full-width characters, the
 * blanks take (2 + 2) * 11 = 44, while the label takes 2 * 11 + 2 * 6 = 34, which leaves 10 before
 * the title. The top of 3 centres the label of 18 in a title line of 24. Change the font size in
 * both or the title runs under the label.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: dimensions.h, paddingVertical: 16, paddingHorizontal: 14, backgroundColor: colors.white },
  first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  next: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  title: { fontSize: 16, lineHeight: 24, fontWeight: fontWeights.Medium, color: colors.title },
  place: { fontSize: 11 },
  label: {
    position: 'absolute',
    top: 3,
    left: 0,
    height: 18,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.primary,
    backgroundColor: '#F6ECD4',
  },
  figures: { flexDirection: 'row', gap: 20, marginTop: 12 },
  space: { flex: 1 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  figureText: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
})

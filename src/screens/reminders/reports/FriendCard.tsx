/*
 * Draws one pressable card: a name line, a line of two facts below it and, when a trade failed, a
 * reason set off by a hairline. Whether subject is given decides the layout, moving the arrow and
 * changing how wide the name may grow. The card keeps no state; texts arrive already formatted and
 * a press goes straight to onPress. RemindReport spreads its card items into these props.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

export type FriendCardProps = {
  name: string
  /** Stands beside the name, such as a fund. */
  subject?: string
  left: string
  /**
   * Without it the right Text is still rendered, just with no content, and left keeps its place at
   * the start of the row.
   */
  right?: string
  /** The reason why a trade failed. */
  failure?: string
  onPress: () => void
}

/** A friend in a report. */
export function FriendCard({ name, subject, left, right, failure, onPress }: FriendCardProps) {
  // The element is built once and used in one of two places: at the end of the name line without a
  // subject, or in a column of its own, centred beside both lines, with one. The test is against
  // undefined, so an empty string still counts as a subject.
  const arrow = <Image source={images.icArrowRight} tintColor={colors.placeholderGrey} style={styles.arrow} />
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.card} onPress={onPress}>
      <View style={styles.main}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, subject === undefined ? styles.wide : styles.shared]}>
              {name}
            </Text>
            {subject === undefined ? (
              arrow
            ) : (
              <Text numberOfLines={1} style={styles.subject}>
                {subject}
              </Text>
            )}
          </View>
          <View style={styles.facts}>
            <Text style={styles.small}>{left}</Text>
            <Text style={styles.small}>{right}</Text>
          </View>
        </View>
        {subject !== undefined && <View style={styles.side}>{arrow}</View>}
      </View>
      {failure !== undefined && <Text style={styles.failure}>失败原因：{failure}</Text>}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, padding: 14, borderRadius: 8, backgroundColor: colors.background },
  main: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  // Two long texts go into two lines.
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
    marginTop: 8,
  },
  name: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  wide: { flex: 1, marginRight: 12 },
  shared: { maxWidth: '55%' },
  subject: { flex: 1, marginLeft: 12, fontSize: 14, textAlign: 'right', color: colors.title },
  small: { fontSize: 13, fontVariant: ['tabular-nums'], color: colors.contentLight },
  side: { marginLeft: 8 },
  arrow: { width: 14, height: 14 },
  failure: {
    marginTop: 12,
    paddingTop: 10,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.grey300,
    fontSize: 13,
    lineHeight: 18,
    color: colors.red,
  },
})

/*
 * Shows an amount against its standard, with a bar and a percentage for the completion. The
 * completion is a fraction delivered with the figures; it is not worked out here from value and
 * standard.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { toFixedDecimals } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'
import { asPercent, known } from '../figures'

type CompletionRowProps = { title: string; value: Figure; standard: Figure; completion: Figure }

/** The progress towards a standard. The bar is full at 100%, even if the figure is higher. */
export function CompletionRow({ title, value, standard, completion }: CompletionRowProps) {
  // Missing or unreadable input counts as 0, and the result is held between 0 and 1: 0.4 fills 40%
  // of the track, 1.2 fills all of it and -0.1 none.
  const part = Math.min(Math.max(Number(completion) || 0, 0), 1)
  // Takes the completion before the limits above, so the text can pass 100 while the bar stays
  // full.
  const percent = `${asPercent(completion)}%`
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.title}>
          {title}
          <Text style={styles.grey}>(万)</Text>
        </Text>
        <Text style={styles.grey}>完成度</Text>
      </View>
      <View style={styles.barLine}>
        <View style={styles.track}>
          <View style={[styles.fill, { width: TRACK_WIDTH * part }]} />
        </View>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.percent}>
          {percent}
        </Text>
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amounts}>
        <Text style={styles.value}>{toFixedDecimals(known(value), 2)}</Text>/{toFixedDecimals(known(standard), 2)}
      </Text>
    </View>
  )
}

const HEIGHT = 15
const PERCENT_WIDTH = dimensions.cw * 0.18
/**
 * What remains of the card after its side padding of 15 twice, the percentage and the gap of 9. A
 * card width of 300 gives 54 for the percentage and 207 for the track. The gap in barLine must
 * stay equal to that 9.
 */
const TRACK_WIDTH = dimensions.cw - 30 - PERCENT_WIDTH - 9

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontSize: 15, color: colors.title },
  grey: { fontSize: 14, color: '#808080' },
  barLine: { flexDirection: 'row', alignItems: 'center', gap: 9, marginVertical: 8 },
  track: {
    width: TRACK_WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#E0E0E0',
    overflow: 'hidden',
  },
  fill: { height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: '#F7701F' },
  percent: {
    fontSize: 15,
    width: PERCENT_WIDTH,
    fontWeight: fontWeights.Bold,
    color: colors.title,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  amounts: { width: TRACK_WIDTH, fontSize: 15, color: '#808080', textAlign: 'right', fontVariant: ['tabular-nums'] },
  value: { fontWeight: fontWeights.Bold, color: '#E63E3E' },
})

/*
 * Draws a bar chart from plain views: the scale's texts in a column, and beside it a row of bars
 * over a row of labels. The bars and the scale must come from the same call of tradingBars,
 * because both are measured against the same largest amount. Both rows use slots of the same
 * width, which keeps a label under its bar.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions } from '@/res'
import type { TradingBar } from './tradingBars'

/** A bar for each month, with a scale on the left. */
export function TradingChart({ bars, scale }: { bars: TradingBar[]; scale: string[] }) {
  // One long text makes the whole scale small, so that its texts stay alike: "100.00" has 6
  // characters and keeps the normal size, "1000.00" has 7.
  const isLong = scale.some(({ length }) => length > 6)
  // A share of 0.5 gives a bar 75 high, and the track aligns it to the bottom.
  return (
    <View style={styles.chart}>
      <View style={styles.scale}>
        {scale.map((text, index) => (
          <Text key={index} numberOfLines={1} adjustsFontSizeToFit style={[styles.text, isLong && styles.small]}>
            {text}
          </Text>
        ))}
      </View>
      <View>
        <View style={styles.plot}>
          {bars.map(({ share }, index) => (
            <View key={index} style={styles.slot}>
              <View style={styles.track}>
                <View style={[styles.bar, { height: HEIGHT * share }]} />
              </View>
            </View>
          ))}
        </View>
        <View style={styles.labels}>
          {bars.map(({ label }, index) => (
            <View key={index} style={styles.slot}>
              <Text style={styles.text}>{label}</Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

/**
 * The styles read these sizes while the module loads, so they have to be set before
 * StyleSheet.create runs.
 */
const HEIGHT = 150
const SCALE_WIDTH = 47
/**
 * A slot is a sixth of this, as tradingBars returns six months at most. Fewer months keep that
 * width and fill the plot from the left.
 */
const PLOT_WIDTH = dimensions.cw - SCALE_WIDTH
const BAR = 12

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', width: dimensions.cw, marginLeft: dimensions.h },
  // The scale is half a line of text higher than the plot at both ends, so that each value is level with its height.
  scale: {
    width: SCALE_WIDTH,
    height: HEIGHT + 9,
    marginTop: -4.5,
    paddingRight: 7,
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  },
  text: { fontSize: 12, lineHeight: 12, color: '#808080', fontVariant: ['tabular-nums'] },
  small: { fontSize: 10 },
  plot: {
    flexDirection: 'row',
    width: PLOT_WIDTH,
    height: HEIGHT,
    borderLeftWidth: dimensions.hair,
    borderBottomWidth: dimensions.hair,
    borderColor: colors.line,
  },
  slot: { width: PLOT_WIDTH / 6, alignItems: 'center' },
  track: {
    width: BAR,
    height: HEIGHT,
    justifyContent: 'flex-end',
    borderTopLeftRadius: BAR / 2,
    borderTopRightRadius: BAR / 2,
    backgroundColor: '#FAFAFA',
  },
  bar: { width: BAR, borderRadius: BAR / 2, backgroundColor: colors.gold },
  labels: { flexDirection: 'row', paddingVertical: 13 },
})

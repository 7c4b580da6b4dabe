import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Line } from 'react-native-svg'
import { Text } from '@/components/basics'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { parseCashRatio } from './cashBars'
import { diagnosisColors } from './diagnosisColors'

const TOTAL_HEIGHT = 145
const GAP_WIDTH = 1

/** The held and the suggested cash, with the missing amount. */
export function CashDiagnosisChart({ held, suggested }: { held: number; suggested: number }) {
  const { currentRatio, suggestRatio } = parseCashRatio(held, suggested)
  const isShort = held < suggested
  return (
    <View>
      {isShort && <Text style={styles.missing}>相差{formatMoney(suggested - held)}元</Text>}
      <View style={styles.area}>
        {isShort && <MissingBand ratio={1 - currentRatio} />}
        <Bar ratio={currentRatio} color={diagnosisColors.held} />
        <Bar ratio={suggestRatio} color={diagnosisColors.suggested} />
      </View>
    </View>
  )
}

function Bar({ ratio, color }: { ratio: number; color: string }) {
  const height = useGrowingHeight(ratio)
  return (
    <View style={styles.column}>
      <Animated.View style={[styles.bar, { backgroundColor: color }, height]} />
    </View>
  )
}

/** The gap between the tops of the suggested and the held bar. */
function MissingBand({ ratio }: { ratio: number }) {
  const height = useGrowingHeight(ratio)
  return (
    <Animated.View style={[styles.band, height]}>
      <Svg width={GAP_WIDTH} height={TOTAL_HEIGHT}>
        <Line
          x1={GAP_WIDTH / 2}
          x2={GAP_WIDTH / 2}
          y1={0}
          y2={TOTAL_HEIGHT}
          stroke={diagnosisColors.held}
          strokeWidth={GAP_WIDTH}
          strokeDasharray={[2, 2]}
        />
      </Svg>
    </Animated.View>
  )
}

function useGrowingHeight(ratio: number) {
  const progress: SharedValue<number> = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(ratio))
  }, [ratio, progress])
  return useAnimatedStyle(() => ({ height: TOTAL_HEIGHT * progress.get() }))
}

const styles = StyleSheet.create({
  missing: {
    marginBottom: 10,
    fontSize: 16,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.primary,
  },
  area: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: TOTAL_HEIGHT + dimensions.hair,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.grey300,
  },
  column: { flex: 1, alignItems: 'center' },
  bar: { width: 53, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#F7FBFF',
    borderTopWidth: dimensions.hair,
    borderBottomWidth: dimensions.hair,
    borderColor: diagnosisColors.held,
  },
})
